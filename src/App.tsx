/*
 * Sets up the app's services once, as the module loads, and then draws the root component inside
 * its providers. Importing this module is therefore enough to start crash reports, fonts and the
 * focus ring, even if App never renders.
 */
import { useEffect } from 'react';
import { AppState } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { Block } from '@/components/Block';
import { ErrorBoundary } from '@/components/ErrorBoundary';
import { TextGrowth } from '@/components/Text/TextGrowth';
import { ToastHost } from '@/components/Toast';
import { TourProvider } from '@/components/Tour';
import { checkStoreVersion } from '@/foundation/appStore/checkStoreVersion';
import { ComponentsPage } from '@/gallery';
import { Main } from '@/navigation/Main';
import { navigationRef } from '@/navigation/navigationRef';
import { AlertHost } from '@/platform/alert';
import { crashReports } from '@/platform/crashReports';
import { device } from '@/platform/device';
import { direction } from '@/platform/direction';
import { focus } from '@/platform/focus';
import { installFonts } from '@/platform/fonts';
import { ModalLine } from '@/platform/modal';
import { workbench } from '@/platform/workbench';
import { store } from '@/store/store';

// Comes before the other set-up calls, so that reporting is already started when they run.
crashReports.start(`ostrana-digital@${device.appVersion}`);
installFonts();
focus.installRing();
workbench.expose({ store, navigation: navigationRef });

/**
 * Chosen once at load: the components page if the workbench asks for it and the page exists, else
 * the app itself.
 */
const Root = (workbench.showsComponents && ComponentsPage) || Main;

export function App() {
  useEffect(() => {
    device.hideSplash();
    checkStoreVersion();
    // The listener hears changes only, so the check above covers the launch and this one each
    // return to the foreground.
    const listening = AppState.addEventListener(
      'change',
      (state) => state === 'active' && checkStoreVersion(),
    );
    return () => listening.remove();
  }, []);

  // The order of nesting matters. ErrorBoundary surrounds the store's Provider, so it also catches
  // errors from connected components. AlertHost stands outside the boundary and stays mounted when
  // the screens fail, but it cannot read the store from there.
  return (
    <Block flex role="main" {...direction.rootProps}>
      <SafeAreaProvider>
        <TextGrowth>
          <ErrorBoundary>
            <Provider store={store}>
              <ModalLine>
                <TourProvider>
                  <Root />
                </TourProvider>
              </ModalLine>
              <ToastHost />
            </Provider>
          </ErrorBoundary>
          <AlertHost />
        </TextGrowth>
      </SafeAreaProvider>
    </Block>
  );
}
