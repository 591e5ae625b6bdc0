import { useStatusBarColor } from '@/features/shell/shared/useStatusBarColor';
import { COLORS } from '@/foundation/theme';

/** Gives the strip behind the status bar the page's colour. */
export function WalletStatusBar({ primary, white }: { primary?: boolean; white?: boolean }) {
  useStatusBarColor(primary ? COLORS.PRIMARY : white ? COLORS.WHITE : COLORS.BODY);
  return null;
}
