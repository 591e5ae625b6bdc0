export type Os = 'android' | 'ios';
