import { Platform, StatusBar } from 'react-native';
import { height, SIZES, width } from '../theme';

export { calendarTheme, globalStyles, Layout, Theme } from '../theme';
export { PICKER_LIST } from './PICKER_LIST';
export { Regex } from './Regex';

export const utils = {
  StatusHeight: StatusBar.currentHeight,
  HeaderHeight: 3.5 * SIZES.BASE + (StatusBar.currentHeight ?? 0),
  iPhoneX: () => Platform.OS === 'ios' && (height === 812 || width === 812),
};

export const bloodGroupOptions = ['O', 'A', 'B', 'AB'].flatMap((group) => [
  { id: `${group}-Positive`, name: `${group}-positive` },
  { id: `${group}-Negative`, name: `${group}-negative` },
]);

export const genderOptionsEn = [
  { label: 'Male', value: 'M' },
  { label: 'Female', value: 'F' },
];
export const genderOptionsAr = [
  { label: 'الذكر', value: 'M' },
  { label: 'أنثى', value: 'F' },
];
export const Roles = [{ Doctor: 'ROLE_DOCTOR' }, { Patient: 'ROLE_PATIENT' }];

export const PAYMENT_METHOD = {
  MIZA: 0,
  VIRETA: 1,
  ICASH: 2,
  SADAD: 3,
  TADAWUL: 4,
  OTHER_PAYMENT: 5,
  STRIPE: 6,
} as const;
export const PAYMENT_STATUS = { FAILED: 0, SUCCESS: 1 } as const;
