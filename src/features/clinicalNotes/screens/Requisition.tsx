/*
 * Puts together a lab requisition on two tabs, one for labs from the catalogue and one for other
 * diagnostics. Both tabs feed the same `useRequisition` state, which is kept here so that it
 * outlasts a switch of tabs. On the first tab an open category takes the place of the list. Which
 * category is open is decided by the parent, since its header can close it too.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Tabs, type TabNumber } from '@/components/Tabs';
import { t } from '@/foundation/i18n';
import { SIZES } from '@/foundation/theme';
import type { AppointmentDTO, AppointmentId, AppointmentLabMeta, LabCategory } from '@/records';
import type { Reading } from '@/store/useRead';
import { CategoryLabs } from '../components/CategoryLabs';
import { LabsTab } from '../components/LabsTab';
import { OtherDiagnosticsTab } from '../components/OtherDiagnosticsTab';
import { useRequisition } from '../hooks/useRequisition';

interface RequisitionProps {
  /**
   * Must stay the same for as long as this is mounted; the parent gives another appointment a new
   * key.
   */
  appointmentId: AppointmentId;
  /** The appointment, with what is ordered already. */
  order: Reading<AppointmentDTO>;
  catalogue: Reading<LabCategory[]>;
  /** The open category, which the header's arrow closes. */
  categoryId?: number;
  setCategoryId: (id?: number) => void;
  onSent: () => void;
}

export function Requisition({
  appointmentId,
  order,
  catalogue,
  categoryId,
  setCategoryId,
  onSent,
}: RequisitionProps) {
  // Before the appointment is loaded the stored order is undefined, and the hook has to work
  // without it.
  const requisition = useRequisition(appointmentId, order.data?.appointmentLabDTOs, onSent);
  const [tab, setTab] = useState<TabNumber>(1);
  // Undefined when no category is open, when the catalogue is not loaded, or when the id is no
  // longer in it. In each case the first tab falls back to the list.
  const category = catalogue.data?.find(({ id }) => id === categoryId);

  // Closes the category as well. Otherwise the header's arrow would first close a category that
  // the second tab hides, and the doctor would see nothing happen.
  function openTab(next: TabNumber) {
    setTab(next);
    setCategoryId(undefined);
  }

  // Goes back to the first tab after the diagnostic is added. No category can be open here,
  // because `openTab` closed it on the way to the second tab.
  function addDiagnostic(meta: AppointmentLabMeta) {
    requisition.addDiagnostic(meta);
    setTab(1);
  }

  return (
    <Tabs
      isActive={tab}
      setCurrentTab={openTab}
      tabOneText={t('Menu:labs')}
      tabTwoText={t('Requisition:otherDiagnostic')}
      tabOneComponent={
        category ? (
          <CategoryLabs
            category={category}
            selected={requisition.labsIn(category.name)}
            onCommit={(labs) => requisition.setGroup(category.name, labs)}
            onClose={() => setCategoryId(undefined)}
          />
        ) : (
          <LabsTab {...{ requisition, order, catalogue }} onOpenCategory={setCategoryId} />
        )
      }
      tabTwoComponent={
        <OtherDiagnosticsTab
          appointmentId={appointmentId}
          busy={requisition.busy}
          order={order}
          onAdd={addDiagnostic}
        />
      }
      style={styles.tabs}
      bodyStyle={styles.body}
    />
  );
}

const styles = StyleSheet.create({
  tabs: { paddingTop: 0 },
  // The content of each tab is a page with margins of its own.
  body: { marginHorizontal: -SIZES.BASE, paddingVertical: 0 },
});
