import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Badge } from '@/components/Badge';
import { Button } from '@/components/Button';
import { Icon } from '@/components/Icon';
import { Text } from '@/components/Text';
import { wordFit } from '@/components/Text/wordFit';
import { Touchable } from '@/components/Touchable';
import { t, type TranslationKey } from '@/foundation/i18n';
import { card, isTextHuge, SIZES } from '@/foundation/theme';

interface LabGroupCardProps {
  name: string;
  /** How many labs of the group are selected. */
  count: number;
  isOpen: boolean;
  onToggle: () => void;
  /** The button that selects or clears all labs of the group at once. */
  action: { label: TranslationKey; disabled?: boolean; onPress: () => void };
  /** Shown while the group is open. */
  children: ReactNode;
}

/** What a screen reader says for a name with a badge: "Haematology 3". */
export const countedName = (name: string, count: number) => (count > 0 ? `${name} ${count}` : name);

/** A card that folds out: a group of the selected labs, or a sub-category of the catalogue. */
export function LabGroupCard({ name, count, isOpen, onToggle, action, children }: LabGroupCardProps) {
  return (
    <View role="group" aria-label={name} style={styles.card}>
      <View style={[styles.row, styles.head]}>
        <Touchable
          role="button"
          aria-label={countedName(name, count)}
          aria-expanded={isOpen}
          onPress={onToggle}
          style={[styles.row, styles.toggle]}
        >
          <Icon name={isOpen ? 'chevronUp' : 'chevronDown'} size={20} />
          <Text h4 bold left ternary {...wordFit(name)} style={styles.name}>
            {name}{' '}
          </Text>
          <Badge count={count} />
        </Touchable>
        <Button
          small
          outline
          primary
          width={104}
          text={t(action.label)}
          accessibilityLabel={`${t(action.label)}, ${name}`}
          disabled={action.disabled}
          onPress={action.onPress}
        />
      </View>
      {isOpen && <View style={styles.content}>{children}</View>}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { ...card, paddingVertical: SIZES.BASE / 4, paddingHorizontal: SIZES.BASE * 0.75 },
  row: { flexDirection: 'row', alignItems: 'center', gap: SIZES.BASE / 2 },
  head: { flexWrap: 'wrap', justifyContent: 'flex-end', columnGap: SIZES.BASE },
  toggle: {
    flexGrow: 1,
    flexShrink: 1,
    // In very large text the name takes the whole row, and the button is below it.
    flexBasis: isTextHuge() ? '100%' : 0,
    minHeight: SIZES.BASE * 3,
  },
  name: { flexShrink: 1 },
  content: { gap: SIZES.BASE / 4, paddingBottom: SIZES.BASE / 2 },
});
