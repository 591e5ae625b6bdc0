/*
 * Assembles the filter controls that suit the kind of listing it is opened from. The mode props
 * decide which controls appear; `state` supplies their values and setters, and `actions` the calls
 * for the pickers and buttons. Each choice goes to the caller as soon as it is made, so Apply and
 * Cancel only tell the caller what to do next. The clinic, speciality and location pickers also
 * stay hidden while their lists are empty.
 */
import { StyleSheet } from 'react-native';
import { Block } from '@/components/Block';
import { Button } from '@/components/Button';
import { GlobalWrapper } from '@/components/GlobalWrapper';
import { Icon } from '@/components/Icon';
import type { PickerItem } from '@/components/Picker';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { t, type TranslationKey } from '@/foundation/i18n';
import { card, SIZES } from '@/foundation/theme';
import type { DoctorFilters } from '../../state/types';
import { GenderChoice, OneOfChoice, PickerChoice } from './choices';

/**
 * The setters are optional because a mode may leave their controls out. If a control does show
 * without its setter, pressing it changes nothing.
 */
interface FilterState extends DoctorFilters {
  setGender?: (gender: DoctorFilters['gender']) => void;
  setRating?: (rating: DoctorFilters['rating']) => void;
  setFee?: (fee: DoctorFilters['fee']) => void;
  /**
   * Called here only with `false`, by Cancel, and only if `onCancel` is not given.
   */
  setShowFilter?: (shown: boolean) => void;
  clinic?: string;
  allClinics?: PickerItem[];
  specialitySelected?: string;
  specialitiesList?: PickerItem[];
  location?: string;
  clinicCities?: string[];
  /**
   * Until this is true `clinicCities` is ignored, and the location picker stays hidden.
   */
  successClinicCities?: boolean;
}

interface DoctorFilterProps {
  state: FilterState;
  actions: {
    /**
     * Clear all calls this and nothing else. The panel holds no values to empty, so resetting them
     * is up to the caller.
     */
    refreshPage: () => void;
    /**
     * Gets the chosen location only. The other values have already reached the caller through the
     * setters and change handlers.
     */
    onApply: (location?: string) => void;
    onChangeClinic?: (name: string) => void;
    onChangeSpeciality?: (name: string) => void;
    onChangeLocation?: (name: string) => void;
  };
  onCancel?: () => void;
  /** Set in the search for clinics, which lists no doctors: their gender, rating and price are left out. */
  SearchByClinic?: boolean;
  /** True in a search for clinics, or for their doctors. The price bands show only if it is `false`. */
  clinicSearchByDoctor?: boolean;
  /** "clinic" in the listing of one clinic's doctors. */
  screenType?: string;
  /** The listing is limited to one speciality already. */
  doctorsbyspeciality?: boolean;
}

// The server's price bands are in dollars, even where the cards show dinars.
const inDollars = (band: TranslationKey) => `${t(band)} ${t('doctorFilter:dollars')}`;

/** The panel that narrows a listing. It keeps no values itself, but shows and sets those of its caller. */
export function DoctorFilter({ state, actions, onCancel, ...mode }: DoctorFilterProps) {
  // Gender, rating, price and the clinic picker all depend on this. The speciality and location
  // pickers do not.
  const ofDoctors = !mode.SearchByClinic;
  // An absent `clinicSearchByDoctor` counts as false here, but not in the strict check for the
  // price bands. So, in a listing of doctors outside a single clinic, `false` shows price and
  // clinic, absent shows the clinic without the price, and `true` shows neither but offers the
  // location.
  const inClinics = !!mode.clinicSearchByDoctor;
  const inOneClinic = mode.screenType === 'clinic';
  // The picker wants items, so each name gets its position as id: ['Amman', 'Irbid'] becomes ids 0
  // and 1. The ids hold only for this list and change if its order does.
  const cities = state.successClinicCities ? state.clinicCities?.map((name, id) => ({ id, name })) : [];

  // Passed as the wrapper's footer, apart from the scrolling filters. Cancel does not undo
  // choices, since the caller has them already.
  const buttons = (
    <Block row style={styles.buttons}>
      <Button
        main
        red
        text={t('AppointmentDetails:cancel')}
        onPress={onCancel ?? (() => state.setShowFilter?.(false))}
        style={styles.button}
      />
      <Button
        main
        primary
        text={t('doctorFilter:apply')}
        onPress={() => actions.onApply(state.location)}
        style={styles.button}
      />
    </Block>
  );

  return (
    <GlobalWrapper scroll footer={buttons}>
      <Block style={styles.card}>
        <Block row space="between" style={styles.titleRow}>
          <Text h2 bold ternary role="heading">
            {t('doctorFilter:filters')}
          </Text>
          <Touchable role="button" onPress={() => actions.refreshPage()} style={styles.clear}>
            <Text h4 underline>
              {t('doctorProfile:clearAll')}
            </Text>
            <Icon name="close" size={SIZES.ICON} />
          </Touchable>
        </Block>

        {ofDoctors && <GenderChoice value={state.gender} onChange={state.setGender} />}
        {ofDoctors && (
          <OneOfChoice
            title={t('doctorFilter:rating')}
            stars
            options={(['2', '3', '4', '5'] as const).map((value) => ({ value, label: value }))}
            value={state.rating}
            onChange={state.setRating}
          />
        )}
        {ofDoctors && mode.clinicSearchByDoctor === false && (
          <OneOfChoice
            title={t('doctorFilter:price')}
            options={[
              { value: 10, label: inDollars('doctorFilter:LessThan20') },
              { value: 20, label: inDollars('doctorFilter:from20To50') },
              { value: 50, label: inDollars('doctorFilter:MoreThan50') },
            ]}
            value={state.fee}
            onChange={state.setFee}
          />
        )}
        {ofDoctors && !inClinics && !inOneClinic && (
          <PickerChoice
            title={t('AppointmentsScreen:searchByClinic')}
            list={state.allClinics}
            value={state.clinic}
            onChange={actions.onChangeClinic}
          />
        )}
        {!inClinics && !mode.doctorsbyspeciality && (
          <PickerChoice
            title={t('AppointmentsScreen:searchbyspeciality')}
            list={state.specialitiesList}
            value={state.specialitySelected}
            onChange={actions.onChangeSpeciality}
          />
        )}
        {inClinics && !inOneClinic && (
          <PickerChoice
            title={t('AppointmentsScreen:searchbylocation')}
            list={cities}
            value={state.location}
            onChange={actions.onChangeLocation}
          />
        )}
      </Block>
    </GlobalWrapper>
  );
}

/**
 * The title row's negative margin takes half a `SIZES.BASE` off the card's gap of one and a half,
 * which leaves one whole `SIZES.BASE` before the first control.
 */
const styles = StyleSheet.create({
  card: { ...card, gap: SIZES.BASE * 1.5 },
  titleRow: { alignItems: 'center', marginBottom: -SIZES.BASE / 2 },
  clear: { flexDirection: 'row', alignItems: 'center', gap: SIZES.BASE / 4, minHeight: SIZES.TOUCH_TARGET },
  buttons: { gap: SIZES.BASE, marginBottom: SIZES.BASE / 2 },
  button: { flex: 1 },
});
