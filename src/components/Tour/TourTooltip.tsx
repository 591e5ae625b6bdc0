/*
 * Shows a step's text above its buttons. It leaves moving and stopping to the callbacks, and the
 * last step swaps the two buttons for a single one that ends the tour.
 */
import { StyleSheet } from 'react-native';
import { Translator } from '@/foundation/i18n';
import { COLORS, SIZES } from '@/foundation/theme';
import { Block } from '../Block';
import { LiveText } from '../LiveText';
import { ScrollArea } from '../ScrollArea';
import type { Step } from './TourContext';
import { TourTooltipButton } from './TourTooltipButton';

const LABELS = Translator.select({
  ltr: { skip: 'Skip', next: 'Next', finish: 'Finish' },
  rtl: { skip: 'تخطي الكل', next: 'التالي', finish: ' الإنتهاء' },
});

interface TourTooltipProps {
  currentStep: Pick<Step, 'text'>;
  isLastStep: boolean;
  onNext: () => void;
  onStop: () => void;
}

export function TourTooltip({ currentStep, isLastStep, onNext, onStop }: TourTooltipProps) {
  // On the last step the bold button calls `onStop`, so `onNext` is not called there and the
  // provider's index stays within its steps.
  return (
    <Block style={styles.card}>
      <ScrollArea bounces={false}>
        <LiveText h3 ternary text={currentStep.text} />
      </ScrollArea>
      <Block row style={styles.buttons}>
        {!isLastStep && <TourTooltipButton onPress={onStop}>{LABELS.skip}</TourTooltipButton>}
        <TourTooltipButton bold onPress={isLastStep ? onStop : onNext}>
          {isLastStep ? LABELS.finish : LABELS.next}
        </TourTooltipButton>
      </Block>
    </Block>
  );
}

/**
 * The card may shrink where room is short. The text then scrolls and the buttons stay in view, and
 * they wrap if their labels grow too wide.
 */
const styles = StyleSheet.create({
  card: {
    flexShrink: 1,
    backgroundColor: COLORS.WHITE,
    borderRadius: SIZES.CARD_BORDER_RADIUS,
    padding: SIZES.BASE,
    paddingBottom: SIZES.BASE / 2,
  },
  buttons: { flexWrap: 'wrap', justifyContent: 'flex-end', marginTop: SIZES.BASE / 4 },
});
