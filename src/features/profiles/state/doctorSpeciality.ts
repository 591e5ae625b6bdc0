import type { SagaIterator } from 'redux-saga';
import { call, select } from 'redux-saga/effects';
import { answered, ApiClient, Endpoints, objection, pathOf, settled, usableList } from '@/foundation/api';
import { t } from '@/foundation/i18n';
import { deletedMeanwhile, onceOnly, operation, readOperation, requestSlice } from '@/foundation/request';
import type {
  DoctorProfile,
  DoctorSpecialityRequest,
  Speciality,
  SpecialityId,
  SpecialityWithDoctorCount,
} from '@/records';
import type { RootState } from '@/store/rootReducer';
import { doctorProfileProfessionalSuccess, readBackDoctorProfile } from './doctorProfile';
import { doctor, newestProfile, profileNow, thenReadProfile } from './ownProfile';
import { holdingOf, reasonToKeep } from './qualifications';
import { yearBounds, yearError } from './years';

export const specialityNames = {
  failure: 'DOCTOR_SPECIALITY_ERROR',
  toggle: 'DOCTOR_SPECIALITY_SUCCESS_OR_ERROR_TOGGLE',
};
const readList = <Item>(url: string) => ApiClient.getRequestDataWithoutAuth<Item[]>(url).then(usableList);

export const allSpecialities = readOperation({
  type: 'FETCH_ALL_SPECIALITIES',
  names: specialityNames,
  field: 'allSpecialities',
  run: () => readList<Speciality>(Endpoints.FETCH_ALL_SPECIALITIES_URL),
});

export const specialitiesWithCount = readOperation({
  type: 'FETCH_ALL_SPECIALITIES_WITH_COUNT',
  names: { failure: specialityNames.failure },
  field: 'allSpecialitiesWithCount',
  run: () => readList<SpecialityWithDoctorCount>(Endpoints.SPECIALITIES_WITH_DOCTOR_COUNT),
});

export const secondarySpecialities = readOperation({
  type: 'FETCH_SECONDARY_SPECIALITIES',
  field: 'secondarySpecialities',
  run: ({ id }: { id: SpecialityId }) =>
    readList<SpecialityWithDoctorCount>(Endpoints.FETCH_ALL_SUB_SPECIALITIES_URL + pathOf(id)),
});

type Entry = DoctorSpecialityRequest[0];

/** The payload of an add or an update. */
export const specialityBody = (entry: Entry) => JSON.stringify([entry] satisfies DoctorSpecialityRequest);

const sendUpdate = (entry: Entry) =>
  settled<unknown>(
    ApiClient.putRequestData(Endpoints.UPDATE_DOCTOR_PROFILE_URL, specialityBody(entry)),
    async () =>
      holdingOf(await readBackDoctorProfile(), entry.specialityId)?.years === entry.years || undefined,
  );

const addOnce = onceOnly({
  name: 'speciality',
  about: ({ specialityId }) => specialityId,
  async send(entry: Entry) {
    await answered(ApiClient.postRequestData(Endpoints.SAVE_DOCTOR_PROFILE_URL, specialityBody(entry)));
    return entry;
  },
  async readBack([first]) {
    return first && holdingOf(await readBackDoctorProfile(), first.request.specialityId);
  },
});

// The rules are checked again when a write's turn has come: the writes before it may have changed what the form saw.

function requireValidYear(
  profile: DoctorProfile,
  { specialityId, years }: Entry,
  parentId: SpecialityId | null,
) {
  const bounds = yearBounds(profile, { specialityId, primarySpecialityId: parentId });
  const error = yearError(String(years ?? ''), bounds);
  if (error) throw objection(error);
}

const catalogueIn = (state: RootState): Speciality[] => state.DoctorSpecialityReducer.allSpecialities ?? [];

function* add(body: string): SagaIterator {
  const [entry] = JSON.parse(body) as DoctorSpecialityRequest;
  const profile: DoctorProfile = yield call(() => newestProfile(doctor));
  const catalogue: Speciality[] = yield select(catalogueIn);
  const parentId = catalogue.find(({ id }) => id === entry.specialityId)?.parentId ?? null;
  if (parentId !== null && !holdingOf(profile, parentId))
    throw objection(t('professionalProfile:primaryFirst'));
  requireValidYear(profile, entry, parentId);

  const made: Entry = holdingOf(profile, entry.specialityId) ?? (yield call(addOnce.run, entry));
  // An earlier try went through after all, and the year has been corrected since.
  if (made.years !== entry.years) yield call(sendUpdate, { id: made.id, ...entry });
}

function* update(body: string): SagaIterator {
  const [entry] = JSON.parse(body) as DoctorSpecialityRequest;
  const profile: DoctorProfile = yield call(() => profileNow(doctor));
  const holding = holdingOf(profile, entry.specialityId);
  if (!holding) throw deletedMeanwhile(t('professionalProfile:specialityDeleted'));
  requireValidYear(profile, entry, holding.primarySpecialityId ?? null);
  yield call(sendUpdate, { ...entry, id: holding.id });
}

function* remove(holdingId: number): SagaIterator {
  const profile: DoctorProfile = yield call(() => newestProfile(doctor));
  const reason = reasonToKeep(profile, holdingId);
  if (reason) throw objection(t(reason));
  const isGone = async () =>
    !(await readBackDoctorProfile()).specialities?.some(({ id }) => id === holdingId) || undefined;
  yield call(() =>
    settled<unknown>(
      ApiClient.deleteRequest(Endpoints.DELETE_DOCTOR_PROFILE_URL + pathOf(holdingId)),
      isGone,
    ),
  );
}

/** A change of specialities ends by reading the profile again. Its success action carries that answer. */
const specialityChange = <Payload>(
  type: string,
  send: (payload: Payload) => Promise<unknown> | SagaIterator,
) =>
  operation({
    type,
    names: { ...specialityNames, success: doctorProfileProfessionalSuccess.type },
    run: thenReadProfile(doctor, send),
  });

export const saveSpeciality = specialityChange('SAVE_DOCTOR_SPECIALITY', add);
export const saveSecondarySpeciality = specialityChange('SAVE_DOCTOR_SPECIALITY_SECONDARY', add);
export const updateSpeciality = specialityChange('UPDATE_DOCTOR_SPECIALITY', update);
export const deleteSpeciality = specialityChange('DELETE_DOCTOR_SPECIALITY', remove);

export const DoctorSpecialityReducer = requestSlice([
  allSpecialities,
  specialitiesWithCount,
  secondarySpecialities,
]);
