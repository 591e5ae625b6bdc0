/*
 * Lets a doctor add a primary or a secondary speciality together with its year. The profile and
 * the choices arrive as one read. The picked choice decides the bounds that the year is checked
 * against, and both go into the body that is sent. A success closes the page through the save
 * hook. If there is nothing to add, a message takes the place of the form and the page gets no
 * save action.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Loaded } from '@/components/Loaded';
import { LoadingAnimation } from '@/components/LoadingAnimation';
import { NoDataFound } from '@/components/NoDataFound';
import { Picker } from '@/components/Picker';
import { useAtTime } from '@/foundation/clock';
import { t } from '@/foundation/i18n';
import type { Navigation } from '@/foundation/routes';
import { SIZES } from '@/foundation/theme';
import type { Speciality } from '@/records';
import { FormPage } from '../components/FormPage';
import { YearInput } from '../components/YearInput';
import { useQualificationSave } from '../hooks/useQualificationSave';
import { useSpecialityChoices } from '../hooks/useSpecialityChoices';
import { yearBounds, yearError } from '../state/years';
import { saveSecondarySpeciality, saveSpeciality, specialityBody } from '../state/doctorSpeciality';
import { primariesOf } from '../state/qualifications';

export function AddSpeciality({ isPrimary }: { isPrimary: 0 | 1 }) {
  const read = useSpecialityChoices(isPrimary);
  // The whole record is kept, not just its id: once saved, the speciality drops out of `choices`,
  // but its name and parent are still read here.
  const [chosen, setChosen] = useState<Speciality>();
  const [year, setYear] = useState('');
  // The two operations differ, but both are sent the same kind of body.
  const { send, busy } = useQualificationSave(isPrimary ? saveSpeciality : saveSecondarySpeciality);

  const profile = read.data?.profile;
  // The moment the last choice is saved, the list is empty. The form must still be there while it closes.
  const hasForm = !!read.data && (!!chosen || read.data.choices.length > 0);
  // There are no bounds until a choice is made. A secondary speciality brings the id of its
  // primary one as `parentId`, while a primary one has no parent.
  const bounds =
    profile &&
    chosen &&
    yearBounds(profile, { specialityId: chosen.id, primarySpecialityId: chosen.parentId });
  // An empty year is also tested on its own where the button is disabled, so saving does not
  // depend on this check for it.
  const error = useAtTime(() => yearError(year, bounds));

  // `Number('')` would be 0, so this relies on the button being disabled while the year is empty.
  function save() {
    if (!profile || !chosen) return;
    const { id: specialityId, name: specialityName } = chosen;
    send(
      specialityBody({ doctorId: profile.id, isPrimary, specialityId, specialityName, years: Number(year) }),
    );
  }

  // The save action and the content both go by `hasForm`, so the button cannot appear beside the
  // message.
  return (
    <FormPage save={hasForm ? { onPress: save, loading: busy, disabled: !chosen || !year || !!error } : null}>
      <Loaded isForm read={read} skeleton={<LoadingAnimation />}>
        {({ profile: held, choices }) =>
          hasForm ? (
            <>
              <Picker
                noSearch
                title={t('registerScreen:speciality')}
                list={choices}
                selectedValue={chosen?.name ?? ''}
                onValueChange={(_, id) => setChosen(choices.find((choice) => choice.id === id))}
                disabled={busy}
                style={styles.picker}
              />
              <YearInput value={year} onChangeText={setYear} error={error} disable={!chosen || busy} />
            </>
          ) : (
            <NothingToAdd isPrimary={isPrimary} hasPrimary={primariesOf(held).length > 0} />
          )
        }
      </Loaded>
    </FormPage>
  );
}

/**
 * An empty list has different causes. On the secondary page, a doctor with a primary speciality
 * has no child of it left to add. Without a primary one no child can qualify, so the button leads
 * to adding a primary first.
 */
function NothingToAdd({ isPrimary, hasPrimary }: { isPrimary: 0 | 1; hasPrimary: boolean }) {
  const navigation = useNavigation<Navigation>();
  if (isPrimary) return <NoDataFound noRecordImage content={t('professionalProfile:noMorePrimary')} />;
  if (hasPrimary) return <NoDataFound noRecordImage content={t('doctorProfile:noMoreSubSpec')} />;
  return (
    <NoDataFound
      noRecordImage
      button
      buttonText={t('professionalProfile:AddPrimarySpecialities')}
      onPress={() => navigation.navigate('AddPrimary')}
    />
  );
}

const styles = StyleSheet.create({ picker: { marginBottom: SIZES.INPUT_MARGIN_BOTTOM } });
