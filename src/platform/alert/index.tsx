import { Alert } from 'react-native';
import type { ShowAlert } from './types';

export const alert: ShowAlert = (...request) => Alert.alert(...request);

/** A phone draws its alerts itself. */
export const AlertHost = () => null;
