export { calendarTheme } from './calendarTheme';
export { colorOf } from './colorOf';
export { COLORS } from './COLORS';
export { FONTS } from './FONTS';
export { globalStyles } from './globalStyles';
export { Layout } from './Layout';
export { height, SIZES, width } from './SIZES';
export { slopFor } from './slopFor';
export { Theme } from './Theme';
