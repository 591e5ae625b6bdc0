import { useKeepAwake } from 'expo-keep-awake';

/** Keeps the screen from going dark for as long as the component is shown. */
export const useScreenAwake = () =>
  // By the end of it Android may have closed the window, and its light with it.
  useKeepAwake(undefined, { suppressDeactivateWarnings: true });
