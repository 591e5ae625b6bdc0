/*
 * Draws one record of any kind as a card: a head with the kind's icon and a title, labelled rows,
 * an optional note and optional buttons. The caller turns its record into plain texts, so nothing
 * here depends on the record's own shape. Without actions the card is read-only.
 */
import { StyleSheet, View } from 'react-native';
import { CardButtons } from '@/components/CardButtons';
import { Icon } from '@/components/Icon';
import { Text } from '@/components/Text';
import { TypedText } from '@/components/TypedText';
import { t, type TranslationKey } from '@/foundation/i18n';
import { card, COLORS, isTextHuge, SIZES } from '@/foundation/theme';
import type { RecordKind } from '@/records';
import { RECORD_KINDS } from '../rules/recordKinds';

/**
 * Texts may be missing or empty: the title then falls back to the kind's title, a row shows a dash
 * and the note is left out.
 */
type Value = string | null | undefined;

export interface CardActions {
  onEdit: () => void;
  onDelete: () => void;
}

interface RecordCardProps {
  kind: RecordKind;
  title: Value;
  /**
   * The label is also the row's React key, so it must not occur twice in one card. The optional
   * number limits the lines of the value.
   */
  rows: [label: TranslationKey, value: Value, lines?: number][];
  /** A text below the rows, without a label. */
  note?: Value;
  /** Only the patient who owns the record may edit and delete it. */
  actions?: CardActions;
}

export function RecordCard({ kind, title, rows, note, actions }: RecordCardProps) {
  // A title of blanks only, such as '  ', is trimmed to an empty string, and || then takes the
  // kind's title. With ?? the empty string would stay.
  const name = title?.trim() || t(RECORD_KINDS[kind].title);
  // The name is added to the spoken label, so that a screen reader can tell the "edit" button of
  // one card from that of the next.
  const button = (key: TranslationKey, onPress: () => void) => ({
    text: t(key),
    accessibilityLabel: `${t(key)} ${name}`,
    onPress,
  });
  // With huge text the row, label and value styles are left out, so each label stands above its
  // value instead of beside it.
  return (
    <View role="listitem" style={styles.card}>
      <View style={styles.head}>
        <View style={styles.disc}>
          <Icon name={RECORD_KINDS[kind].icon} />
        </View>
        <View style={styles.title}>
          <TypedText h3 h4={false} bold text={name} />
        </View>
      </View>
      <View style={styles.rows}>
        {rows.map(([label, value, lines]) => (
          <View key={label} style={!isTextHuge() && styles.row}>
            <Text h4 left color={COLORS.PRIMARY} style={!isTextHuge() && styles.label}>
              {t(label)}
            </Text>
            <View style={!isTextHuge() && styles.value}>
              <TypedText text={value || '–'} numberOfLines={lines} />
            </View>
          </View>
        ))}
        {!!note && <TypedText text={note} ternary={false} />}
      </View>
      {actions && (
        <CardButtons
          change={button('healthRecords:edit', actions.onEdit)}
          remove={button('healthRecords:delete', actions.onDelete)}
        />
      )}
    </View>
  );
}

const DISC = SIZES.TOUCH_TARGET;

/**
 * Side by side, label and value share the width left by the gap as 2 to 3, that is 40% and 60%.
 */
const styles = StyleSheet.create({
  card: { ...card, gap: SIZES.BASE * 0.75 },
  head: { flexDirection: 'row', alignItems: 'center', gap: SIZES.BASE * 0.75 },
  disc: {
    width: DISC,
    height: DISC,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: DISC / 2,
    backgroundColor: COLORS.GREY_LIGHT,
  },
  title: { flex: 1 },
  rows: { gap: SIZES.BASE / 2 },
  row: { flexDirection: 'row', gap: SIZES.BASE * 0.75 },
  label: { flex: 2 },
  value: { flex: 3 },
});
