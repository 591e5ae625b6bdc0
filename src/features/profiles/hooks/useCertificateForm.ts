import { useEffect, useEffectEvent, useState } from 'react';
import type { Picture } from '@/components/ProfileImgModal/choosePicture';
import { useLeavePage } from '@/components/useLeavePage';
import { ownFailureText } from '@/foundation/api';
import { required } from '@/foundation/forms/required';
import { useForm } from '@/foundation/forms/useForm';
import { useNewDraftKey } from '@/foundation/forms/useNewDraftKey';
import { t } from '@/foundation/i18n';
import { isDeletedMeanwhile } from '@/foundation/request';
import { showToast } from '@/foundation/toast/toastState';
import type { DoctorCertification, DoctorId } from '@/records';
import { yearError } from '../state/years';
import { PictureNotSaved, saveCertificate, updateCertificate } from '../state/doctorCertificate';
import { useQualificationSave } from './useQualificationSave';

/** A picture that was just picked, or the one that the server keeps. */
export type CertificatePicture = Picture | { path: string; file: null };

interface Values {
  title: string;
  year: string;
  picture: CertificatePicture | null;
}

const errorText = (failure: unknown) =>
  failure instanceof PictureNotSaved ? t('professionalProfile:pictureNotSaved') : ownFailureText(failure);

/** The form that changes the `given` certificate, or adds a new one. */
export function useCertificateForm(doctorId: DoctorId | undefined, given?: DoctorCertification) {
  const leave = useLeavePage();
  const newDraftKey = useNewDraftKey('new certificate');
  const draftKey = given ? undefined : newDraftKey;
  const [stored, setStored] = useState(given);
  const initial: Values = {
    title: given?.title ?? '',
    year: String(given?.year ?? ''),
    picture: given?.uploadLocation ? { path: given.uploadLocation, file: null } : null,
  };
  const form = useForm(
    initial,
    ({ title, year, picture }) => ({
      title: required(title.trim()),
      year: required(year) || (year === initial.year ? '' : yearError(year)),
      picture: required(picture),
    }),
    { title: required, year: yearError },
    draftKey,
  );

  // A restart of the app loses the file of a picked picture, so the user must pick it again.
  const dropLost = useEffectEvent(() => {
    const { picture } = form.values;
    if (!picture?.file || picture.file instanceof File) return;
    form.set('picture', null);
    showToast('warning', t('Generic:attachedGone'));
  });
  useEffect(() => dropLost(), []);

  const update = useQualificationSave(updateCertificate, {
    draftKey,
    errorText,
    onError(failure) {
      showToast('error', errorText(failure));
      if (!isDeletedMeanwhile(failure)) return;
      setStored(undefined);
      // The certificate was deleted elsewhere, and its stored picture with it.
      if (!form.values.picture?.file) form.set('picture', null);
    },
  });
  const add = useQualificationSave(saveCertificate, {
    draftKey,
    isStored: (failure) => failure instanceof PictureNotSaved,
    errorText,
    onError(failure) {
      showToast('error', errorText(failure));
      if (failure instanceof PictureNotSaved) setStored(failure.certificate);
    },
  });

  const save = () =>
    form.submit(({ title, year, picture }) => {
      if (doctorId === undefined) return;
      const fields = { doctorId, title: title.trim(), year: Number(year) };
      const file = picture?.file ?? null;
      if (!stored) return add.send({ entity: fields, file, draftKey });
      update.send({
        entity: { id: stored.id, ...fields, uploadLocation: stored.uploadLocation },
        opened: stored,
        file,
      });
    });

  const isIncomplete = !given && !Object.values(form.values).every(Boolean);
  function discard() {
    form.discard();
    // The page may remember a certificate that a failed try has stored, and would change that one next: so we leave.
    leave();
  }

  return {
    ...form,
    discard: draftKey && form.edits ? discard : undefined,
    save,
    canSave: !isIncomplete && !Object.values(form.errors).some(Boolean),
    isSaving: add.busy || update.busy,
  };
}
