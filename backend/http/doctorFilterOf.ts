import { practises } from '../model/doctors';
import { answersTo } from '../model/people';
import type { Doctor } from '../model/State';
import * as input from './input';

/** What both listings of doctors narrow by. Each has a key of its own for the name. */
export function doctorFilterOf(query: Record<string, string>, name?: string) {
  const specialityId = input.optional(query.specialityId, input.wholeNumber);
  const gender = input.optional(query.gender, input.gender);
  const rating = input.optional(query.rating, input.number) ?? 0;
  return (doctor: Doctor) =>
    (specialityId === null || practises(doctor, specialityId)) &&
    (gender === null || doctor.gender === gender) &&
    doctor.rating.average >= rating &&
    answersTo(doctor, name);
}
