/*
 * Shows the title, year and picture of a certificate, for a new one or an existing one.
 * `useCertificateForm` holds the values and errors and does the saving, and the inputs only get
 * its props. The fields appear once the doctor's profile is there, and until then the page has no
 * save action. While a save runs, no field can be edited.
 */
import { Input } from '@/components/Input';
import { Loaded } from '@/components/Loaded';
import { LoadingAnimation } from '@/components/LoadingAnimation';
import { t } from '@/foundation/i18n';
import type { DoctorCertification } from '@/records';
import { CertificatePictureField } from '../components/CertificatePictureField';
import { FormPage } from '../components/FormPage';
import { YearInput } from '../components/YearInput';
import { useCertificateForm } from '../hooks/useCertificateForm';
import { useDoctorProfile } from '../shared/useDoctorProfile';

/** Changes the `certificate`, or adds a new one. */
export function CertificationForm({ certificate }: { certificate?: DoctorCertification }) {
  const read = useDoctorProfile();
  // Hooks must run on each render, so this is called even before the profile is read, with an
  // undefined id.
  const form = useCertificateForm(read.data?.id, certificate);
  const title = t('professionalProfile:titleCertification');

  // The spread props come first in each input, so the label, placeholder and `editable` given here
  // win over any that the form supplies.
  return (
    <FormPage
      onDiscard={form.discard}
      save={read.data && { onPress: form.save, loading: form.isSaving, disabled: !form.canSave }}
    >
      <Loaded isForm read={read} skeleton={<LoadingAnimation />}>
        {() => (
          <>
            <Input
              {...form.textField('title')}
              {...form.leadsTo('year')}
              label={title}
              placeholder={title}
              editable={!form.isSaving}
            />
            <YearInput {...form.textField('year')} editable={!form.isSaving} />
            <CertificatePictureField
              value={form.values.picture}
              error={form.errors.picture}
              onChange={(picture) => form.set('picture', picture)}
              locked={form.isSaving}
            />
          </>
        )}
      </Loaded>
    </FormPage>
  );
}
