import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, useWindowDimensions, View, type LayoutRectangle } from 'react-native';
import { isRTL } from '@/foundation/i18n';
import { COLORS } from '@/foundation/theme';
import { Modal } from '@/platform/modal';
import { Text } from '../Text';
import type { Step } from './TourContext';
import { TourStyles } from './TourStyles';
import { TourTooltip } from './TourTooltip';

const { ARROW_SIZE, MARGIN, OFFSET_WIDTH, STEP_NUMBER_DIAMETER, STEP_NUMBER_RADIUS, ZINDEX } = TourStyles;

interface TourOverlayProps {
  step: Step;
  number: number;
  isLastStep: boolean;
  verticalOffset: number;
  onShown?: (step: Step) => void;
  onNext: () => void;
  onStop: () => void;
}

export function TourOverlay({ step, number, verticalOffset, onShown, ...tooltip }: TourOverlayProps) {
  const window = useWindowDimensions();
  const [target, setTarget] = useState<LayoutRectangle>();
  const shown = useEffectEvent(() => onShown?.(step));

  useEffect(() => {
    step.target.current?.measureInWindow((x, y, width, height) =>
      step.bringIntoView({ x, y, width, height }).then(setTarget),
    );
  }, [step, window.width, window.height]);
  useEffect(() => shown(), [step]);

  if (!target) return null;
  const width = target.width + 2 * OFFSET_WIDTH;
  const height = target.height + 2 * OFFSET_WIDTH;
  const top = target.y + verticalOffset - OFFSET_WIDTH;
  const start = (isRTL ? window.width - target.x - target.width : target.x) - OFFSET_WIDTH;
  const gap = MARGIN + ARROW_SIZE;
  const above = top + height / 2 > window.height / 2;

  return (
    <Modal
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      animationType="fade"
      onRequestClose={tooltip.onStop}
    >
      <View style={[styles.dim, { top: 0, height: Math.max(top, 0), start: 0, end: 0 }]} />
      <View style={[styles.dim, { top, height, start: 0, width: Math.max(start, 0) }]} />
      <View style={[styles.dim, { top, height, start: start + width, end: 0 }]} />
      <View style={[styles.dim, { top: top + height, bottom: 0, start: 0, end: 0 }]} />
      <View
        aria-hidden
        style={[
          styles.number,
          { top: top - STEP_NUMBER_RADIUS, start: Math.max(start - STEP_NUMBER_RADIUS, 0) },
        ]}
      >
        <Text h5 bold white>
          {number}
        </Text>
      </View>
      <View
        style={[
          styles.place,
          above ? { top: 0, height: top - gap, justifyContent: 'flex-end' } : { top: top + height + gap },
        ]}
      >
        <TourTooltip currentStep={step} {...tooltip} />
      </View>
      <View
        style={[
          styles.arrow,
          {
            start: start + width / 2 - ARROW_SIZE,
            top: (above ? top - gap - 2 : top + height + gap + 2) - ARROW_SIZE,
          },
        ]}
      />
    </Modal>
  );
}

const styles = StyleSheet.create({
  dim: { position: 'absolute', backgroundColor: 'rgba(0, 0, 0, 0.2)' },
  place: { position: 'absolute', start: MARGIN, end: MARGIN, zIndex: ZINDEX },
  arrow: {
    position: 'absolute',
    width: 2 * ARROW_SIZE,
    height: 2 * ARROW_SIZE,
    backgroundColor: COLORS.WHITE,
    transform: [{ rotate: '45deg' }],
    zIndex: ZINDEX,
  },
  number: {
    position: 'absolute',
    width: STEP_NUMBER_DIAMETER,
    height: STEP_NUMBER_DIAMETER,
    borderRadius: STEP_NUMBER_RADIUS,
    borderWidth: 2,
    borderColor: COLORS.WHITE,
    backgroundColor: COLORS.SECONDARY,
    alignItems: 'center',
    justifyContent: 'center',
    zIndex: ZINDEX + 1,
  },
});
