import { useId, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { RefreshedPage } from '../RefreshControl';
import { useFocusOnPage } from '../useFocusOnPage';
import { useHeaderShown } from '../useHeaderShown';
import { useStepsOnBack } from '../useStepsOnBack';

interface PanelOverPageProps {
  /** The panel, with a title and a way back of its own. While there is none, the page shows. */
  panel: ReactNode;
  /** The panel's title, which a phone's screen reader says when the panel opens. */
  title: string;
  /** Called by the phone's back key. */
  onClose: () => void;
  /** The page. A panel hides it but does not unmount it, so its lists keep their place. */
  children: ReactNode;
}

/** A panel that takes the place of a page and its header for a while. */
export function PanelOverPage({ panel, title, onClose, children }: PanelOverPageProps) {
  // The focus goes to the first heading in view, so we move it only once the header has appeared or gone.
  const headerShown = useHeaderShown(!panel);
  useFocusOnPage(headerShown, panel ? title : undefined);
  useStepsOnBack({ stepBack: panel ? onClose : undefined, canLeave: true });
  return (
    <>
      {/* As a page of its own, the panel does not show the hidden page's refresh button in its header. */}
      <RefreshedPage value={useId()}>{panel}</RefreshedPage>
      <View style={panel ? styles.hidden : styles.page}>{children}</View>
    </>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 }, hidden: { display: 'none' } });
