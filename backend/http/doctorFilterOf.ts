import { practises } from '../model/doctors';
import { answersTo } from '../model/people';
import type { Doctor } from '../model/State';
import * as input from './input';

/** The filter that the lists of online and of clinic doctors share. Each has its own query key for the `name`. */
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
