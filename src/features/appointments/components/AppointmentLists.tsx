import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { GlobalWrapper } from '@/components/GlobalWrapper';
import { NoDataFound } from '@/components/NoDataFound';
import { SearchStrip } from '@/components/SearchStrip';
import { Tabs, type TabNumber } from '@/components/Tabs';
import { useScreenView } from '@/components/useScreenView';
import { t, type TranslationKey } from '@/foundation/i18n';
import { SIZES } from '@/foundation/theme';
import type { Speciality } from '@/records';
import { useAppSelector } from '@/store/useAppSelector';
import type { Reading } from '@/store/useRead';
import { useListQuery } from '../hooks/useListQuery';
import { AppointmentFilterModal } from './AppointmentFilterModal';
import { AppointmentTabList, type AppointmentTabListProps } from './AppointmentTabList';

const ROLES = {
  patient: {
    searchBy: 'doctorName',
    placeholder: 'AppointmentsScreen:searchByDoctor',
    upcoming: 'AppointmentsScreen:upcoming',
    history: 'AppointmentsScreen:history',
    online: 'appointmentFilter:online',
    clinic: 'appointmentFilter:clinic',
  },
  doctor: {
    searchBy: 'patientName',
    placeholder: 'AppointmentsScreen:searchByPatient',
    upcoming: 'profileScreen:upcoming',
    history: 'tabs:history',
    online: 'AppointmentDetails:online',
    clinic: 'AppointmentDetails:clinic',
  },
} as const;

type WayOn = [label: TranslationKey, onPress: () => void];

interface AppointmentListsProps<Slice> extends Pick<AppointmentTabListProps<Slice>, 'slice' | 'renderCard'> {
  viewer: keyof typeof ROLES;
  lists: Record<'today' | 'upcoming' | 'history', AppointmentTabListProps<Slice>['list']>;
  /** The filter offers the main specialities among these. */
  specialities?: Reading<Speciality[]>;
  /** The button of an empty history. */
  fromEmptyHistory?: WayOn;
}

/** The list page of either role: search and filter above today's, the upcoming and the past appointments. */
export function AppointmentLists<Slice>(props: AppointmentListsProps<Slice>) {
  const { lists, slice, renderCard, specialities } = props;
  const role = ROLES[props.viewer];
  const [tab, setTab] = useState<TabNumber>(1);
  const [showModal, setShowModal] = useState(false);
  const narrowing = useListQuery(role.searchBy);
  const { query } = narrowing;
  const hasClinics = useAppSelector((state) => state.LocalizationReducer.country_code === 'LY');
  const kinds = hasClinics ? (['online', 'clinic'] as const) : (['online'] as const);
  const isNarrowed = Object.values(query).some((value) => value !== '');
  useScreenView('Appointment');

  function tabList(list: keyof typeof lists, none: TranslationKey, wayOn?: WayOn) {
    const empty = (reload: () => void) =>
      isNarrowed
        ? emptyList('AppointmentsScreen:noDataFound', reload, ['doctorProfile:clearAll', narrowing.clearAll])
        : emptyList(none, reload, wayOn);
    return (
      <AppointmentTabList
        list={lists[list]}
        {...{ slice, query, renderCard, empty }}
        onReload={specialities?.reload}
        covered={narrowing.covered}
      />
    );
  }

  function openFilter() {
    setShowModal(true);
    if (specialities?.failed) specialities.reload();
  }

  const andClose = (act: () => void) => () => {
    act();
    setShowModal(false);
  };

  return (
    <GlobalWrapper style={styles.page}>
      <SearchStrip
        value={narrowing.search}
        onChangeText={narrowing.type}
        placeholder={t(role.placeholder)}
        onFilterPress={openFilter}
      />
      <Tabs
        isActive={tab}
        setCurrentTab={setTab}
        onTabChange={narrowing.clearAll}
        tabOneText={t('tabs:today')}
        tabTwoText={t(role.upcoming)}
        tabThreeText={t(role.history)}
        tabOneComponent={tabList('today', 'appointmentCard:noToday', [
          'appointmentCard:viewUpcoming',
          () => setTab(2),
        ])}
        tabTwoComponent={tabList('upcoming', 'appointmentCard:noUpcoming', [
          'appointmentCard:viewHistory',
          () => setTab(3),
        ])}
        tabThreeComponent={tabList('history', 'appointmentCard:noHistory', props.fromEmptyHistory)}
        style={styles.tabs}
        bodyStyle={styles.body}
      />
      <AppointmentFilterModal
        showModal={showModal}
        setShowModal={setShowModal}
        filters={narrowing.filters}
        setFilters={narrowing.setFilters}
        specialities={specialities?.data?.filter(({ parentId, name }) => !parentId && name)}
        appointmentTypes={kinds.map((id) => ({ id, name: t(role[id]) }))}
        clearFilters={andClose(narrowing.clearFilters)}
        applyNewFilters={andClose(narrowing.applyFilters)}
      />
    </GlobalWrapper>
  );
}

const emptyList = (sentence: TranslationKey, reload: () => void, wayOn?: WayOn) => (
  <NoDataFound
    noDataImage
    content={t(sentence)}
    onRefresh={reload}
    button
    buttonText={wayOn && t(wayOn[0])}
    onPress={wayOn?.[1]}
    style={styles.empty}
  />
);

const styles = StyleSheet.create({
  page: { paddingBottom: 0 },
  tabs: { paddingHorizontal: 0, paddingTop: SIZES.BASE * 0.75 },
  body: { gap: SIZES.BASE * 0.75, paddingTop: SIZES.BASE * 0.75, paddingBottom: 0 },
  empty: { paddingTop: 0, paddingBottom: SIZES.BASE },
});
