/*
 * Lists a category's labs in one card per sub-category, with a checkbox row for each lab. The
 * marks live in `useMarks`, which gets the current selection and `onCommit`; rows and cards read
 * and change them through it. The state held here decides whether the question about selecting all
 * or the dialog for a new lab is open.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/Button';
import { GlobalWrapper } from '@/components/GlobalWrapper';
import { Icon } from '@/components/Icon';
import { MessageModal } from '@/components/MessageModal';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { TypedText } from '@/components/TypedText';
import { t } from '@/foundation/i18n';
import { COLORS, SIZES } from '@/foundation/theme';
import type { LabCategory, LabSubCategory } from '@/records';
import { useMarks } from '../hooks/useMarks';
import type { SelectedLab } from '../rules/selection';
import { AddOtherLabModal } from './AddOtherLabModal';
import { LabGroupCard } from './LabGroupCard';

interface CategoryLabsProps {
  category: LabCategory;
  /** The labs of this category that are in the doctor's selection. */
  selected: SelectedLab[];
  onCommit: (labs: SelectedLab[]) => void;
  onClose: () => void;
}

/** The labs of one category, grouped by sub-category, to be ticked. */
export function CategoryLabs({ category, selected, onCommit, onClose }: CategoryLabsProps) {
  const marks = useMarks(category, selected, onCommit);
  // The sub-category that the question about selecting all refers to. The question is visible as
  // long as this is set.
  const [toSelect, setToSelect] = useState<LabSubCategory>();
  // The id of the sub-category that will get a new lab. It is compared with undefined below, so an
  // id of 0 would open the dialog as well.
  const [addingTo, setAddingTo] = useState<number>();

  // Runs once the user accepts the question. It marks the labs before clearing `toSelect`, which
  // closes the question; cancelling just clears it.
  function selectAll() {
    if (toSelect) marks.markAll(toSelect);
    setToSelect(undefined);
  }

  // Commits before closing, since `onClose` may take this component and its marks off the screen.
  // The back button calls `onClose` alone, without a commit.
  function finish() {
    marks.commit();
    onClose();
  }

  // A card's count is the number of its marked labs: with 2 of 5 marked it is 2. All cards are
  // compared with the one `openId`, so opening one closes the card that was open. The dialog for a
  // new lab is mounted just while `addingTo` is set, and its lab is appended under that same id.
  return (
    <GlobalWrapper
      scroll
      style={styles.stack}
      footer={
        <View style={styles.buttons}>
          <Button white text={t('Wallet:back')} onPress={onClose} style={styles.grown} />
          <Button primary text={t('AppointmentDetails:add')} onPress={finish} style={styles.grown} />
        </View>
      }
    >
      <Text h3 bold center ternary role="heading">
        {t('Requisition:selectLabs')}
      </Text>
      {marks.subCategories.map((sub) => (
        <LabGroupCard
          key={sub.id}
          name={sub.name}
          count={sub.labs.filter(marks.isMarked).length}
          isOpen={sub.id === marks.openId}
          onToggle={() => marks.toggleOpen(sub)}
          action={{ label: 'Requisition:selectAll', onPress: () => setToSelect(sub) }}
        >
          {sub.labs.map((lab) => (
            <LabRow
              key={lab.id}
              name={lab.name}
              isMarked={marks.isMarked(lab)}
              onPress={() => marks.flip(lab)}
            />
          ))}
          <Button outline primary text={t('Requisition:addOther')} onPress={() => setAddingTo(sub.id)} />
        </LabGroupCard>
      ))}
      <MessageModal
        visible={!!toSelect}
        content={t('Requisition:sureSelectAll')}
        acceptButton={t('Requisition:selectAll')}
        acceptButtonAction={selectAll}
        acceptButtonStyle={styles.accept}
        cancelButton={t('encounterScr:cancel')}
        cancelButtonAction={() => setToSelect(undefined)}
      />
      {addingTo !== undefined && (
        <AddOtherLabModal
          subCategoryId={addingTo}
          onAdded={(lab) => marks.append(lab, addingTo)}
          onClose={() => setAddingTo(undefined)}
        />
      )}
    </GlobalWrapper>
  );
}

/**
 * The mark is shown by colour and a check icon, and told to screen readers by `aria-checked`. A
 * lab without a name gets an empty text.
 */
const LabRow = ({ name, isMarked, onPress }: { name?: string; isMarked: boolean; onPress: () => void }) => (
  <Touchable
    role="checkbox"
    aria-checked={isMarked}
    onPress={onPress}
    style={[styles.lab, isMarked && styles.marked]}
  >
    <View style={styles.grown}>
      <TypedText text={name ?? ''} color={isMarked ? COLORS.WHITE : COLORS.CONDUCTED} />
    </View>
    {isMarked && <Icon name="check" size={20} color={COLORS.WHITE} />}
  </Touchable>
);

/**
 * `grown` has two uses: it splits the footer evenly between its two buttons, and gives a lab's
 * name the width that the check icon leaves.
 */
const styles = StyleSheet.create({
  stack: { gap: SIZES.BASE / 2 },
  buttons: { flexDirection: 'row', gap: SIZES.BASE * 0.75 },
  grown: { flex: 1 },
  accept: { backgroundColor: COLORS.PRIMARY },
  lab: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: SIZES.TOUCH_TARGET,
    paddingHorizontal: SIZES.BASE * 0.75,
    borderRadius: SIZES.CARD_ROUNDED,
  },
  marked: { backgroundColor: COLORS.SECONDARY },
});
