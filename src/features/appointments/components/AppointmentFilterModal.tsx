import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/Button';
import { Dialog } from '@/components/Dialog';
import { DialogTitle } from '@/components/DialogTitle';
import { Picker, type PickerItem } from '@/components/Picker';
import { renderLine } from '@/components/renderLine';
import { t, type TranslationKey } from '@/foundation/i18n';
import { COLORS, SIZES } from '@/foundation/theme';
import type { BookedStatus, SpecialityId } from '@/records';
import type { Filters } from '../hooks/useListQuery';
import { getAppointmentStatus } from '../shared/statusLabels';

const BOOKED_STATUSES: BookedStatus[] = [0, 1, 2, 3, 4, 5, 6];

interface AppointmentFilterModalProps {
  showModal: boolean;
  setShowModal: (shown: boolean) => void;
  filters: Filters;
  setFilters: (filters: Filters) => void;
  specialities?: PickerItem<SpecialityId>[];
  appointmentTypes: PickerItem<'online' | 'clinic'>[];
  clearFilters: () => void;
  applyNewFilters: () => void;
}

export function AppointmentFilterModal(props: AppointmentFilterModalProps) {
  const { showModal, filters, setFilters, specialities = [] } = props;
  const title = t('doctorFilter:filterBy');
  const close = () => props.setShowModal(false);
  return (
    <Dialog sheet visible={showModal} label={title} onDismiss={close} contentStyle={styles.content}>
      <DialogTitle title={title} onClose={close} />
      {renderLine(COLORS.GREY_LIGHT)}
      <Choice
        title="appointmentFilter:status"
        list={BOOKED_STATUSES.map((id) => ({ id, name: getAppointmentStatus(id) }))}
        chosen={filters.appointmentStatus}
        onChoose={(appointmentStatus) => setFilters({ ...filters, appointmentStatus })}
      />
      <Choice
        searchable
        title="appointmentFilter:doctorSpeciality"
        list={specialities}
        chosen={filters.specialityID}
        onChoose={(specialityID) => setFilters({ ...filters, specialityID })}
      />
      <Choice
        title="AppointmentWizardDetails:appointmentType"
        list={props.appointmentTypes}
        chosen={filters.appointmentType}
        onChoose={(appointmentType) => setFilters({ ...filters, appointmentType })}
      />
      {renderLine(COLORS.GREY_LIGHT)}
      <View style={styles.row}>
        <Button red text={t('doctorFilter:clearFilters')} onPress={props.clearFilters} />
        <Button primary text={t('doctorFilter:showResults')} onPress={props.applyNewFilters} />
      </View>
    </Dialog>
  );
}

interface ChoiceProps<Id extends PickerItem['id']> {
  title: TranslationKey;
  list: PickerItem<Id>[];
  chosen: Id | undefined;
  onChoose: (id: Id) => void;
  searchable?: boolean;
}

function Choice<Id extends PickerItem['id']>({ title, list, chosen, onChoose, searchable }: ChoiceProps<Id>) {
  if (list.length === 0) return null;
  return (
    <Picker
      primary
      title={t(title)}
      list={list}
      noSearch={!searchable}
      selectedValue={list.find(({ id }) => id === chosen)?.name ?? ''}
      onValueChange={(_, id) => onChoose(id)}
    />
  );
}

const styles = StyleSheet.create({
  content: { gap: SIZES.BASE * 0.75, paddingTop: SIZES.BASE * 0.75 },
  row: { flexDirection: 'row', alignItems: 'center', gap: SIZES.BASE * 0.75 },
});
