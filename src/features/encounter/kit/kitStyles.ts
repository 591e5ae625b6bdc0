/*
 * Holds the sizes, colours and styles that the kit's buttons, bars and pictures share. Roundings
 * follow from BUTTON and the stacking of the bottom rows from ROW, so a change to either reaches
 * all styles built on it.
 */
import { StyleSheet } from 'react-native';
import { COLORS } from '@/foundation/theme';

const BUTTON = 46;
const ROW = 70;
/**
 * Follows the screen's thinnest line: where hairlineWidth is 0.5, the border is 2 wide.
 */
const BORDER = 4 * StyleSheet.hairlineWidth;
const END_CALL = '#f14';
const SHADE = 'rgba(0,0,0,0.1)';

/**
 * Half the button's size, 23 of 46, turns the square into a circle.
 */
const round = { borderRadius: BUTTON / 2, borderWidth: BORDER };
/**
 * Uses start rather than left, so the row follows the reading direction.
 */
const row = {
  position: 'absolute',
  start: 0,
  width: '100%',
  height: ROW,
  zIndex: 10,
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-evenly',
} as const;

/** The colour of the line between two buttons of a bar. `startOfBar` and `endOfBar` draw the line. */
export const separator = (theme: string = COLORS.WHITE) => ({ borderColor: theme });

/**
 * Some numbers belong together. The strip is as high as a thumbnail, 135, and the patient card row
 * starts at 25 + 70 = 95, exactly on top of the bottom row.
 */
export const kitStyles = StyleSheet.create({
  container: { flex: 1, backgroundColor: COLORS.BLACK },
  fill: { flex: 1 },
  full: { width: '100%', height: '100%' },
  hidden: { display: 'none' },

  gridRow: { flex: 1, flexDirection: 'row' },
  gridCell: { flex: 1, margin: 1 },

  strip: { position: 'absolute', top: 0, start: 0, height: 135 },
  thumbnailFrame: { marginEnd: 5 },
  thumbnail: { width: 240, height: 135 },
  // A frame that lies over the picture, since on a phone the picture itself draws no border.
  edge: {
    position: 'absolute',
    borderWidth: 1.5,
    borderColor: COLORS.WHITE,
    pointerEvents: 'none',
  },
  overlay: { position: 'absolute', inset: 0, backgroundColor: 'rgba(0,0,0,0.7)' },
  overlayClose: { position: 'absolute', top: 5, end: 5, borderRadius: BUTTON / 2 },

  button: {
    width: BUTTON,
    height: BUTTON,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: SHADE,
  },
  localRow: { ...row, bottom: 25 },
  patientCardRow: { ...row, bottom: 25 + ROW },
  localButton: { ...round, borderColor: COLORS.AGORA_BTNS, backgroundColor: COLORS.AGORA_BTNS },
  endCall: { ...round, borderColor: END_CALL, backgroundColor: END_CALL },

  remoteRow: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  startOfBar: {
    borderTopStartRadius: BUTTON / 2,
    borderBottomStartRadius: BUTTON / 2,
    borderEndWidth: BORDER,
  },
  endOfBar: { borderTopEndRadius: BUTTON / 2, borderBottomEndRadius: BUTTON / 2, borderStartWidth: BORDER },
});
