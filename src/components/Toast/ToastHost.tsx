import { useEffect, useId, useSyncExternalStore } from 'react';
import { StyleSheet } from 'react-native';
import { SIZES } from '@/foundation/theme';
import { Entrance } from '../Entrance';
import { useSafeInsets } from '../useSafeInsets';
import { TOAST_TOP } from './place';
import { toastConfig } from './toastConfig';
import { addHost, subscribe, toastOf } from '@/foundation/toast/toastState';

/**
 * The place where toasts show. The app mounts one. Nothing can lie over a modal's window, so each open modal
 * mounts another with `inModal`, as `Dialog` does, and the toast moves to the topmost.
 */
export function ToastHost({ inModal = false }: { inModal?: boolean }) {
  const host = useId();
  const { top } = useSafeInsets();
  const toast = useSyncExternalStore(subscribe, () => toastOf(host));
  useEffect(() => addHost(host, inModal), [host, inModal]);

  if (!toast) return null;
  const ToastLayout = toastConfig[toast.type];
  return (
    <Entrance key={toast.text2} from={-SIZES.BASE} fade style={[styles.place, { top: top + TOAST_TOP }]}>
      <ToastLayout {...toast} />
    </Entrance>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', start: SIZES.BASE / 2, end: SIZES.BASE / 2, zIndex: 1000 },
});
