import type { ReactNode } from 'react';
import { DOBInput } from '@/components/DOBInput';
import { FixedField } from '@/components/FixedField';
import { GenderChoice } from '@/components/GenderChoice';
import { Input } from '@/components/Input';
import { Loaded } from '@/components/Loaded';
import { LoadingAnimation } from '@/components/LoadingAnimation';
import { leftToRight } from '@/foundation/format/leftToRight';
import { isRTL, t } from '@/foundation/i18n';
import type { Gender, Profile } from '@/records';
import { useAppSelector } from '@/store/useAppSelector';
import type { Reading } from '@/store/useRead';
import type { PersonalForm } from '../hooks/usePersonalForm';
import type { PictureActions } from '../hooks/useProfilePicture';
import { FormPage } from './FormPage';
import { ProfilePicture } from './ProfilePicture';

export interface PersonalPageProps {
  read: Reading<Profile>;
  form: PersonalForm;
  picture: PictureActions;
  /** Runs when the user pulls the page down. By default this reads the profile once. */
  onRefresh?: () => void;
}

interface RoleFields {
  /** The picture can be changed while the fields are being saved. */
  hasFreePicture?: boolean;
  afterPhone: ReactNode;
  afterBirth?: ReactNode;
}

/** What the personal profiles of both roles share. */
export function PersonalPage({
  read,
  form,
  picture,
  onRefresh = read.reload,
  hasFreePicture = false,
  afterPhone,
  afterBirth,
}: PersonalPageProps & RoleFields) {
  const country = useAppSelector(
    ({ LocalizationReducer: here }) => (isRTL && here.locationAr) || here.location,
  );
  const isPictureBusy = picture.isUploading || picture.isRemoving;
  const isBusy = form.isSaving || isPictureBusy;

  return (
    <FormPage
      onRefresh={onRefresh}
      onDiscard={form.discard}
      save={
        read.data && {
          text: 'settingsScreen:save',
          onPress: form.save,
          loading: form.isSaving,
          disabled: isBusy,
        }
      }
    >
      <Loaded isForm read={read} skeleton={<LoadingAnimation />}>
        {(profile) => (
          <>
            <ProfilePicture
              profile={profile}
              picture={picture}
              locked={hasFreePicture ? isPictureBusy : isBusy}
            />
            <Input
              {...form.textField('firstName', t('settingsScreen:firstName'))}
              {...form.leadsTo('lastName')}
              autoComplete="given-name"
              autoCorrect={false}
            />
            <Input
              {...form.textField('lastName', t('settingsScreen:lastName'))}
              autoComplete="family-name"
              autoCorrect={false}
            />
            <FixedField
              label="settingsScreen:mobileNumber"
              value={profile.user.phoneNumber ? leftToRight(profile.user.phoneNumber) : ''}
            />
            {afterPhone}
            <GenderChoice {...form.field('gender')} value={form.value('gender') as Gender} />
            <DOBInput {...form.field('dateOfBirth')} DOB={form.value('dateOfBirth')} />
            {afterBirth}
            <FixedField label="doctorCard:country" value={country} />
          </>
        )}
      </Loaded>
    </FormPage>
  );
}
