/*
 * Lets a doctor correct the year of a speciality that he holds. The speciality comes in from the
 * route, while the profile is read for the bounds of the year. The typed year is checked against
 * them, and a save sends it with the speciality's other values unchanged. A success closes the
 * page through the save hook.
 */
import { useState } from 'react';
import { FixedField } from '@/components/FixedField';
import { Loaded } from '@/components/Loaded';
import { LoadingAnimation } from '@/components/LoadingAnimation';
import { useLeavePage } from '@/components/useLeavePage';
import { ownFailureText } from '@/foundation/api';
import { useAtTime } from '@/foundation/clock';
import { isDeletedMeanwhile } from '@/foundation/request';
import { showToast } from '@/foundation/toast/toastState';
import type { DoctorSpeciality } from '@/records';
import { FormPage } from '../components/FormPage';
import { YearInput } from '../components/YearInput';
import { useDoctorProfile } from '../shared/useDoctorProfile';
import { useQualificationSave } from '../hooks/useQualificationSave';
import { yearBounds, yearError } from '../state/years';
import { specialityBody, updateSpeciality } from '../state/doctorSpeciality';

/** Changes the year of a speciality. Nothing else of it can change. */
export function UpdateSpeciality({ holding }: { holding: DoctorSpeciality }) {
  const { id, doctorId, isPrimary, specialityId, specialityName } = holding;
  const read = useDoctorProfile();
  // The holding only fills the first value, so a later one would not replace what is typed. The
  // screens therefore key this component by id. A missing year starts as empty text, which keeps
  // the button disabled.
  const [year, setYear] = useState(String(holding.years ?? ''));
  const leave = useLeavePage();
  // After a deletion elsewhere there is nothing left to change, so the page closes. After another
  // failure it stays open with the typed year.
  const { send, busy } = useQualificationSave(updateSpeciality, {
    onError(failure) {
      showToast('error', ownFailureText(failure));
      if (isDeletedMeanwhile(failure)) leave();
    },
  });
  // The holding already carries the ids of its speciality, so unlike when adding, the bounds wait
  // only for the profile.
  const bounds = read.data ? yearBounds(read.data, holding) : undefined;
  const error = useAtTime(() => yearError(year, bounds));

  // The `id` goes along here, which it does not when a speciality is added.
  const save = () =>
    send(specialityBody({ id, doctorId, isPrimary, specialityId, specialityName, years: Number(year) }));

  return (
    <FormPage save={read.data && { onPress: save, loading: busy, disabled: !year || !!error }}>
      <Loaded isForm read={read} skeleton={<LoadingAnimation />}>
        {() => (
          <>
            <FixedField label="registerScreen:speciality" value={specialityName ?? ''} />
            <YearInput value={year} onChangeText={setYear} error={error} editable={!busy} />
          </>
        )}
      </Loaded>
    </FormPage>
  );
}
