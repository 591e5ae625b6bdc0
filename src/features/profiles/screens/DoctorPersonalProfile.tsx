/*
 * Adds the doctor's own fields, the licence number and the biography, to the personal page that
 * both roles share. The form comes from the caller, and the page and these inputs work on that
 * same one.
 */
import { Input } from '@/components/Input';
import { t } from '@/foundation/i18n';
import { PersonalPage, type PersonalPageProps } from '../components/PersonalPage';

export function DoctorPersonalProfile(props: PersonalPageProps) {
  const { form } = props;
  return (
    <PersonalPage
      {...props}
      afterPhone={
        <>
          <Input
            {...form.textField('medicalLicenseNumber', t('settingsScreen:medicalLicenseNumber'))}
            {...form.leadsTo('biography')}
            autoCorrect={false}
          />
          <Input {...form.textField('biography', t('settingsScreen:biography'))} multiline height={120} />
        </>
      }
    />
  );
}
