/*
 * Gathers the styles that several screens share, as plain objects or as functions where a style
 * depends on focus, an error or a number. Small helpers above the table build the repeated parts,
 * and the entries call them either once at load or anew at each use. The tablet test and the text
 * direction are read from constants, so they do not change while the app runs.
 */
import type { TextStyle, ViewStyle } from 'react-native';
import { isRTL } from '../i18n';
import { COLORS } from './COLORS';
import { Layout } from './Layout';
import { SIZES } from './SIZES';

/**
 * A parameter of type `never` lets functions of a boolean, a string or a number all pass the
 * `satisfies` check below, which still checks what they return.
 */
type Style = TextStyle | ((argument: never) => TextStyle | ViewStyle);

const tabColor = (focused: boolean) => (focused ? COLORS.BLUE : COLORS.NAVIGATION_ICON_INACTIVE);
/**
 * Up to a width of 700 this gives {}, so spreading it adds nothing and the item stays in the
 * normal flow.
 */
const onTablet = (place: Pick<ViewStyle, 'top' | 'bottom' | 'start'>) =>
  Layout.isTablet ? { position: 'absolute' as const, ...place } : {};
const tabBar = (backgroundColor: string) => ({ backgroundColor, borderTopWidth: 0, elevation: 0 });
/**
 * A lifted arrow gets the same bottom margin as `calendarHeader`; change both together.
 */
const arrowGap = (lifted: boolean) => (lifted ? SIZES.CALENDAR_Header_Margin : 0);
/**
 * Works in two steps: `spacing('marginTop')` gives a function, and calling that with 8 gives {
 * marginTop: 8 }.
 */
const spacing =
  (property: keyof ViewStyle) =>
  (value: number): ViewStyle => ({ [property]: value });

const textArea = (alignRight: boolean): TextStyle => ({
  padding: 15,
  borderWidth: 1,
  borderColor: COLORS.BORDER,
  borderRadius: 5,
  marginVertical: 10,
  color: COLORS.TEXT_PRIMARY,
  backgroundColor: COLORS.WHITE,
  textAlign: alignRight ? 'right' : 'left',
});

/** "Left" and "right" in these names mean the start and the end: they turn round in Arabic. */
export const globalStyles = {
  tabBarStyle: tabBar(COLORS.BODY),
  tabBarStyleNonAuth: tabBar(COLORS.WHITE),
  // With its margin the icon takes 25 + 2 * 20 = 65 in each direction.
  bottomTabIcon: (focused: boolean) => ({ width: 25, height: 25, margin: 20, color: tabColor(focused) }),
  bottomTabLabel: (focused: boolean): TextStyle => ({
    fontSize: 10,
    fontWeight: '500',
    marginVertical: 2,
    color: tabColor(focused),
    ...onTablet({ top: 35 }),
  }),
  // Takes no focus, unlike its neighbours, but is still a function and must be called.
  bgIcon: () => ({
    width: 82,
    height: 82,
    color: COLORS.WHITE,
    marginBottom: 16,
    ...onTablet({ bottom: -30, start: -36 }),
  }),
  bgIconText: (focused: boolean): TextStyle => ({
    fontSize: 10,
    fontWeight: 'bold',
    color: focused ? COLORS.PRIMARY : COLORS.RED,
    ...onTablet({ top: 30 }),
  }),
  roundButtonWrapper: {
    borderRadius: 34,
    padding: 12,
    backgroundColor: COLORS.RED,
    boxShadow: `0 1px 20px ${COLORS.RED}99`,
    alignItems: 'center',
    justifyContent: 'center',
  },
  textArea,
  textAreaAr: textArea(true),
  // The spread comes first, so the padding of 10 and the vertical margin of 5 replace the 15 and
  // 10 of `textArea`.
  textAreaWithErr: (error: string): TextStyle => ({
    ...textArea(isRTL),
    padding: 10,
    borderColor: error === '' ? COLORS.BORDER : COLORS.RED,
    marginVertical: 5,
    width: '100%',
  }),
  calendarHeader: { marginBottom: SIZES.CALENDAR_Header_Margin },
  calendarRightArrow: (lifted: boolean) => ({ marginEnd: 50, marginBottom: arrowGap(lifted) }),
  calendarLeftArrow: (lifted: boolean) => ({ marginStart: 50, marginBottom: arrowGap(lifted) }),
  firstCategoryCard: { marginEnd: SIZES.BASE / 3, marginBottom: SIZES.BASE / 1.5 },
  secondCategoryCard: { marginStart: SIZES.BASE / 3, marginBottom: SIZES.BASE / 1.5 },
  centeredView: {
    flex: 1,
    width: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.1)',
  },
  modalView: {
    margin: 20,
    borderRadius: 20,
    height: '25%',
    alignItems: 'center',
    boxShadow: '0 2px 4px rgba(0, 0, 0, 0.25)',
  },
  margin: spacing('margin'),
  marginTop: spacing('marginTop'),
  marginBottom: spacing('marginBottom'),
  marginVertical: spacing('marginVertical'),
  marginHorizontal: spacing('marginHorizontal'),
  padding: spacing('padding'),
  paddingTop: spacing('paddingTop'),
  paddingBottom: spacing('paddingBottom'),
  paddingVertical: spacing('paddingVertical'),
  paddingHorizontal: spacing('paddingHorizontal'),
  /* eslint-disable no-restricted-syntax -- only the names are sided, the styles are not */
  marginLeft: spacing('marginStart'),
  marginRight: spacing('marginEnd'),
  paddingLeft: spacing('paddingStart'),
  paddingRight: spacing('paddingEnd'),
} satisfies Record<string, Style>;
