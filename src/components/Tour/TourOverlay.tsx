import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, useWindowDimensions, View, type LayoutRectangle } from 'react-native';
import { isRTL } from '@/foundation/i18n';
import { COLORS, SIZES } from '@/foundation/theme';
import { Modal } from '@/platform/modal';
import { Text } from '../Text';
import { useSafeInsets } from '../useSafeInsets';
import type { Step } from './TourContext';
import { TourStyles } from './TourStyles';
import { TourTooltip } from './TourTooltip';

const { ARROW_SIZE, MARGIN, OFFSET_WIDTH, STEP_NUMBER_DIAMETER, STEP_NUMBER_RADIUS, ZINDEX } = TourStyles;

/** From the target's frame to the tooltip, with room for the arrow and for the number on the tooltip's edge. */
const GAP = MARGIN + ARROW_SIZE;
/** The height of a tooltip with its buttons and two lines, at the usual text size. */
const LEAST_TOOLTIP_HEIGHT = 120;

/** The start and the length of the part that lies between 0 and `end`. */
function partWithin(end: number, from: number, length: number) {
  const first = Math.max(from, 0);
  return [first, Math.min(from + length, end) - first] as const;
}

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
  const insets = useSafeInsets();
  /** The bright rectangle around the target. */
  const [frame, setFrame] = useState<LayoutRectangle>();
  const shown = useEffectEvent(() => onShown?.(step));

  useEffect(() => {
    step.target.current?.measureInWindow((x, y, width, height) =>
      step
        .bringIntoView({
          x: x - OFFSET_WIDTH,
          y: y - OFFSET_WIDTH,
          width: width + 2 * OFFSET_WIDTH,
          height: height + 2 * OFFSET_WIDTH,
        })
        .then(setFrame),
    );
  }, [step, window.width, window.height]);
  useEffect(() => shown(), [step]);

  if (!frame) return null;
  // A target at the window's edge has no room for all of its frame.
  const [left, width] = partWithin(window.width, frame.x, frame.width);
  const [top, height] = partWithin(window.height, frame.y + verticalOffset, frame.height);
  const start = isRTL ? window.width - left - width : left;

  const highest = insets.top + STEP_NUMBER_RADIUS;
  const lowest = window.height - insets.bottom - MARGIN;
  const above = step.textAbove || top + height / 2 > window.height / 2;
  // Where the target leaves too little room, the tooltip covers some of it rather than leave the window.
  const least = Math.min(LEAST_TOOLTIP_HEIGHT * window.fontScale, lowest - highest);
  const room = above ? top - GAP - highest : lowest - (top + height + GAP);
  const place = above
    ? { top: highest, height: Math.max(room, least), justifyContent: 'flex-end' as const }
    : { top: lowest - Math.max(room, least), bottom: insets.bottom + MARGIN };

  // The dim border is as wide as the window's diagonal, so it reaches every corner wherever the target is.
  const dimWidth = Math.hypot(window.width, window.height);
  return (
    <Modal
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      animationType="fade"
      aria-label={step.text}
      onRequestClose={tooltip.onStop}
    >
      <View style={styles.window}>
        <View
          style={[
            styles.dim,
            {
              top: top - dimWidth,
              start: start - dimWidth,
              width: width + 2 * dimWidth,
              height: height + 2 * dimWidth,
              borderWidth: dimWidth,
              borderRadius: dimWidth + Math.min(SIZES.CARD_BORDER_RADIUS + OFFSET_WIDTH, height / 2),
            },
          ]}
        />
      </View>
      <View style={[styles.place, place]}>
        <View style={styles.tooltip}>
          <TourTooltip currentStep={step} {...tooltip} />
          <View aria-hidden style={styles.number}>
            <Text h5 bold white allowFontScaling={false}>
              {number}
            </Text>
          </View>
        </View>
      </View>
      {room >= least && (
        <View
          style={[
            styles.arrow,
            {
              start: start + width / 2 - ARROW_SIZE,
              top: (above ? top - GAP - 2 : top + height + GAP + 2) - ARROW_SIZE,
            },
          ]}
        />
      )}
    </Modal>
  );
}

const styles = StyleSheet.create({
  window: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
  // We dim the window with a wide border around the target's frame, since that gives the frame round corners.
  // Without `overflow`, an iPhone would draw that border as a huge image.
  dim: { position: 'absolute', overflow: 'hidden', borderColor: 'rgba(0, 0, 0, 0.2)' },
  place: { position: 'absolute', start: MARGIN, end: MARGIN, zIndex: ZINDEX },
  tooltip: { flexShrink: 1 },
  arrow: {
    position: 'absolute',
    width: 2 * ARROW_SIZE,
    height: 2 * ARROW_SIZE,
    backgroundColor: COLORS.WHITE,
    transform: [{ rotate: '45deg' }],
    zIndex: ZINDEX,
  },
  // The number sits on the tooltip's corner, above its words, so that it does not cover the target.
  number: {
    position: 'absolute',
    top: -STEP_NUMBER_RADIUS,
    start: -MARGIN / 2,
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
