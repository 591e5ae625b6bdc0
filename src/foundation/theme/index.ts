export { calendarTheme } from './calendarTheme';
export { colorOf } from './colorOf';
export { COLORS } from './COLORS';
export { globalStyles } from './globalStyles';
export { Layout } from './Layout';
export { height, SIZES, width } from './SIZES';
export { slopFor } from './slopFor';
export { Theme } from './Theme';
