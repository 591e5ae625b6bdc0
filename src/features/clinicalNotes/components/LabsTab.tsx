import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Badge } from '@/components/Badge';
import { Button } from '@/components/Button';
import { GlobalWrapper } from '@/components/GlobalWrapper';
import { Icon } from '@/components/Icon';
import { Loaded } from '@/components/Loaded';
import { MessageModal } from '@/components/MessageModal';
import { RetryRow } from '@/components/RetryRow';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { TypedText } from '@/components/TypedText';
import { t } from '@/foundation/i18n';
import { card, COLORS, SIZES } from '@/foundation/theme';
import type { LabCategory } from '@/records';
import type { Reading } from '@/store/useRead';
import type { RequisitionState } from '../hooks/useRequisition';
import { CardsSkeleton } from './CardsSkeleton';
import { countedName, LabGroupCard } from './LabGroupCard';
import { TemplatesButton } from './TemplatesButton';

interface LabsTabProps {
  requisition: RequisitionState;
  /** The appointment with the labs ordered already. The selection starts from them, so nothing can be chosen before. */
  order: Reading<unknown>;
  catalogue: Reading<LabCategory[]>;
  onOpenCategory: (id: number) => void;
}

/** The catalogue's category 1 holds no labs: it stands for the other diagnostics, which have their own tab. */
const hasLabs = ({ id }: LabCategory) => id > 1;

/** The categories to choose from, the selection so far, and the button that sends it. */
export function LabsTab({ requisition, order, catalogue, onOpenCategory }: LabsTabProps) {
  const { selected, busy } = requisition;
  const isOrderKnown = order.data !== null;
  const [openGroup, setOpenGroup] = useState<string>();
  const [groupToClear, setGroupToClear] = useState<string>();

  function clear() {
    if (groupToClear !== undefined) requisition.setGroup(groupToClear, []);
    setGroupToClear(undefined);
  }

  const pill = ({ id, name }: LabCategory) => {
    const count = requisition.labsIn(name).length;
    return (
      <Touchable
        key={id}
        role="button"
        aria-label={countedName(name, count)}
        disabled={busy}
        onPress={() => onOpenCategory(id)}
        style={styles.pill}
      >
        <Text h3 left ternary style={styles.name}>
          {name}{' '}
        </Text>
        <Badge count={count} />
        <Icon name="chevronEnd" size={20} />
      </Touchable>
    );
  };

  return (
    <GlobalWrapper
      scroll
      style={styles.stack}
      // Sending replaces the whole order, so the doctor must have seen the newest one first.
      footer={
        order.failed && isOrderKnown ? (
          <RetryRow onRetry={order.reload} />
        ) : (
          <Button
            main
            primary
            text={t('Doctors:done')}
            loading={busy}
            disabled={busy || order.loading || !isOrderKnown || !requisition.canSend}
            onPress={requisition.addLabs}
          />
        )
      }
    >
      <TemplatesButton label="Requisition:myTemplates" />
      <Loaded
        read={isOrderKnown ? catalogue : { ...order, data: null }}
        skeleton={<CardsSkeleton height={16} />}
      >
        {(categories) => categories.filter(hasLabs).map(pill)}
      </Loaded>
      {isOrderKnown && (
        <>
          <Text h3 bold left ternary role="heading" style={styles.heading}>
            {t('Requisition:soFarSelected')}
          </Text>
          {selected.length === 0 && (
            <Text h4 left>
              {t('AppointmentDetails:none')}
            </Text>
          )}
          {selected.map(({ name, labs }) => (
            <LabGroupCard
              key={name}
              name={name}
              count={labs.length}
              isOpen={name === openGroup}
              onToggle={() => setOpenGroup(name === openGroup ? undefined : name)}
              action={{ label: 'Requisition:clearAll', disabled: busy, onPress: () => setGroupToClear(name) }}
            >
              {labs.map((lab, place) => (
                <View key={place} style={styles.entry}>
                  <TypedText color={COLORS.WHITE} text={lab.name ?? ''} />
                </View>
              ))}
            </LabGroupCard>
          ))}
        </>
      )}
      <MessageModal
        visible={groupToClear !== undefined}
        content={t('Requisition:sureClearAll')}
        acceptButton={t('Requisition:clearAll')}
        acceptButtonAction={clear}
        cancelButton={t('encounterScr:cancel')}
        cancelButtonAction={() => setGroupToClear(undefined)}
      />
    </GlobalWrapper>
  );
}

const styles = StyleSheet.create({
  stack: { gap: SIZES.BASE / 2 },
  pill: {
    ...card,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SIZES.BASE / 2,
    paddingVertical: SIZES.BASE * 0.75,
  },
  name: { flex: 1 },
  heading: { marginTop: SIZES.BASE },
  entry: { padding: SIZES.BASE / 2, borderRadius: SIZES.CARD_ROUNDED, backgroundColor: COLORS.SECONDARY },
});
