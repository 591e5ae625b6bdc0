import { useId, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { RefreshedPage } from '../RefreshControl';
import { useFocusOnPage } from '../useFocusOnPage';
import { useHeaderShown } from '../useHeaderShown';
import { useStepsOnBack } from '../useStepsOnBack';

interface PanelOverPageProps {
  /** Has its own title and way back. */
  panel: ReactNode;
  /** The panel's. */
  title: string;
  /** For the phone's back key. */
  onClose: () => void;
  /** The page, which is hidden and not gone: its lists stay where they were. */
  children: ReactNode;
}

/** A panel that takes the place of a page and its header for a while. */
export function PanelOverPage({ panel, title, onClose, children }: PanelOverPageProps) {
  // Only then is the heading there that takes the focus.
  const headerShown = useHeaderShown(!panel);
  useFocusOnPage(headerShown, panel ? title : undefined);
  useStepsOnBack({ stepBack: panel ? onClose : undefined, canLeave: true });
  return (
    <>
      {/* Its header is no place for the refresh button of the hidden page. */}
      <RefreshedPage value={useId()}>{panel}</RefreshedPage>
      <View style={panel ? styles.hidden : styles.page}>{children}</View>
    </>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 }, hidden: { display: 'none' } });
