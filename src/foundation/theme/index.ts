export { calendarTheme } from './calendarTheme';
export { colorOf } from './colorOf';
export { COLORS } from './COLORS';
export { globalStyles } from './globalStyles';
export { Layout } from './Layout';
export { height, SIZES, width } from './SIZES';
export { Theme } from './Theme';
