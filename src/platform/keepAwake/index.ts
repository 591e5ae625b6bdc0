import { useKeepAwake } from 'expo-keep-awake';

/** Keeps the screen from going dark for as long as the component is shown. */
export const useScreenAwake = () =>
  // When the component goes, Android may have closed the window already. That needs no warning.
  useKeepAwake(undefined, { suppressDeactivateWarnings: true });
