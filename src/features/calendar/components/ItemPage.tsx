/*
 * Lays out named fields in fixed rows, with the consultation modes below them and a footer of two
 * buttons. The parent supplies the content of each cell by name, and `ROWS` alone decides where it
 * goes.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/Button';
import { GlobalWrapper } from '@/components/GlobalWrapper';
import { t } from '@/foundation/i18n';
import { SIZES } from '@/foundation/theme';
import { ConsultationModes } from './ConsultationModes';

/**
 * The type of `fields` is derived from these names, so adding one obliges each parent to supply
 * it. The first name of a row is its key. The last row has one cell, which takes the full width.
 */
const ROWS = [
  ['timeSlot', 'duration'],
  ['date', 'startTime'],
  ['recurrence', 'endTime'],
  ['fee', 'share'],
  ['place'],
] as const;

interface ItemPageProps {
  fields: Record<(typeof ROWS)[number][number], ReactNode>;
  /** Shown above the buttons, to say why they are locked. */
  notice?: ReactNode;
  /** The button beside Close. */
  action: ReactNode;
  /**
   * Locks only Close; the parent has to lock `action` itself.
   */
  busy: boolean;
  onClose: () => void;
}

/** The layout that the form for new available hours and the page of a calendar entry share. */
export function ItemPage({ fields, notice, action, busy, onClose }: ItemPageProps) {
  const footer = (
    <>
      {notice}
      <View style={styles.row}>
        <View style={styles.cell}>
          <Button main primary text={t('notificationsScr:close')} disabled={busy} onPress={onClose} />
        </View>
        <View style={styles.cell}>{action}</View>
      </View>
    </>
  );
  return (
    <GlobalWrapper scroll footer={footer} style={styles.page}>
      {ROWS.map((names) => (
        <View key={names[0]} style={styles.row}>
          {names.map((name) => (
            <View key={name} style={styles.cell}>
              {fields[name]}
            </View>
          ))}
        </View>
      ))}
      <ConsultationModes />
    </GlobalWrapper>
  );
}

/**
 * The margin is subtracted so that a field with that margin below it ends up exactly `SIZES.BASE`
 * above the next row.
 */
const styles = StyleSheet.create({
  page: { gap: SIZES.BASE - SIZES.INPUT_MARGIN_BOTTOM },
  row: { flexDirection: 'row', gap: SIZES.BASE * 0.75 },
  cell: { flex: 1 },
});
