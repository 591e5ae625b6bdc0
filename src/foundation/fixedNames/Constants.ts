import { Platform, StatusBar } from 'react-native';
import { height, SIZES, width } from '../theme';

export { PICKER_LIST } from '../config/PICKER_LIST';
export { Regex } from '../config/Regex';
export { calendarTheme, globalStyles, Layout, Theme } from '../theme';
export * from '../config/Constants';

export const utils = {
  StatusHeight: StatusBar.currentHeight,
  HeaderHeight: 3.5 * SIZES.BASE + (StatusBar.currentHeight ?? 0),
  iPhoneX: () => Platform.OS === 'ios' && (height === 812 || width === 812),
};

export const genderOptionsEn = [
  { label: 'Male', value: 'M' },
  { label: 'Female', value: 'F' },
];
export const genderOptionsAr = [
  { label: 'الذكر', value: 'M' },
  { label: 'أنثى', value: 'F' },
];
export const Roles = [{ Doctor: 'ROLE_DOCTOR' }, { Patient: 'ROLE_PATIENT' }];
