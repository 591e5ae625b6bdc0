import { DefaultTheme, NavigationContainer } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { KeyboardAvoidingView, Platform } from 'react-native';
import { useDispatch } from 'react-redux';
import { ConfirmToast } from '@/components/ConfirmToast';
import { CountryPicker } from '@/components/CountryPicker';
import { Loading } from '@/components/Loading';
import { NoNetworkModal } from '@/components/NoNetworkModal';
import { useFocusOnPage } from '@/components/useFocusOnPage';
import { followAppState } from '@/features/chat/shared/followAppState';
import { NotificationPopupModal } from '@/features/notifications/components/NotificationPopupModal';
import { handleBackgroundMessage } from '@/features/notifications/shared/handleBackgroundMessage';
import { setMainNavigationButtonVisible } from '@/features/shell/state/bottomBar';
import { isRTL } from '@/foundation/i18n';
import { fetchLocationAction } from '@/foundation/location';
import type { RouteName } from '@/foundation/routes';
import { COLORS } from '@/foundation/theme';
import { network } from '@/platform/network';
import { push } from '@/platform/push';
import { useAppSelector } from '@/store/useAppSelector';
import { AppStatusBar } from './AppStatusBar';
import { linking } from './linking';
import { navigationRef } from './navigationRef';
import { openWaitingPush } from './pushes/pushRouting';
import { usePushes } from './pushes/usePushes';
import { RootNavigator } from './RootNavigator';
import { useStartUp } from './startUp/useStartUp';
import { useRoomCall } from './useRoomCall';
import { useRoomQuestion } from './useRoomQuestion';

// Set as the code loads, not by a component: a push notification can start the app without any screen.
push.setBackgroundHandler(handleBackgroundMessage);

const theme = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: COLORS.BODY } };

/** The root screen: it restores language and session, then frames the navigators for the life of the app. */
export function Main() {
  const dispatch = useDispatch();
  const { ready, showLangPage } = useStartUp();
  const [noNetwork, setNoNetwork] = useState(false);
  const [currentRoute, setCurrentRoute] = useState<RouteName>();
  const [currentPage, setCurrentPage] = useState<string>();
  const locatingFailed = useAppSelector((state) => !!state.LocalizationReducer.locationError);
  const popup = usePushes(currentRoute);
  const roomQuestion = useRoomQuestion(currentRoute);
  useRoomCall(currentRoute);
  useFocusOnPage(currentPage);

  useEffect(() => network.watch((online) => setNoNetwork(!online)), []);
  useEffect(() => linking.listen(), []);
  useEffect(() => followAppState(), []);

  function followRoute() {
    const { name, key } = navigationRef.getCurrentRoute() ?? {};
    setCurrentRoute(name);
    setCurrentPage(key);
    dispatch(setMainNavigationButtonVisible(name !== 'BookOnlineAppointment' && name !== 'DoctorsListing'));
    openWaitingPush();
  }

  if (!ready) return <Loading />;
  return (
    <>
      <NavigationContainer
        ref={navigationRef}
        theme={theme}
        direction={isRTL ? 'rtl' : 'ltr'}
        documentTitle={{ enabled: false }}
        // Any screen may ask for a route that only another tab holds. A route that no navigator holds is ignored.
        navigationInChildEnabled
        onUnhandledAction={() => {}}
        onReady={followRoute}
        onStateChange={followRoute}
      >
        <AppStatusBar />
        {/* On Android the keyboard covers a window that is drawn edge to edge. On an iPhone the pages scroll
            clear of it by themselves. */}
        <KeyboardAvoidingView enabled={Platform.OS === 'android'} behavior="padding" style={{ flex: 1 }}>
          <RootNavigator showLangPage={showLangPage} />
        </KeyboardAvoidingView>
      </NavigationContainer>
      {/* Only one dialog shows at a time, the most urgent first. */}
      {noNetwork ? (
        <NoNetworkModal visible setNoNetwork={setNoNetwork} />
      ) : locatingFailed ? (
        <CountryPicker fetchLocationAction={(request) => dispatch(fetchLocationAction(request))} />
      ) : roomQuestion ? (
        <ConfirmToast visible {...roomQuestion} />
      ) : (
        popup && <NotificationPopupModal visible {...popup} />
      )}
    </>
  );
}
