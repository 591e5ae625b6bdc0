import { useContext } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

const NONE = { top: 0, bottom: 0 };

/** The room that the notch and the home indicator take. Unlike the library's hook, it works without a provider. */
export const useSafeInsets = () => useContext(SafeAreaInsetsContext) ?? NONE;
