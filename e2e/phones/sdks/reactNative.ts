import type { Device } from '../native/Device';
import { WINDOW } from '../native/View';

const display = { ...WINDOW, scale: 3, fontScale: 1 };
const KEYBOARD_HEIGHT = 300;
/** How Android tells which button of an alert was pressed. */
const ALERT_BUTTONS = { buttonPositive: -1, buttonNegative: -2, buttonNeutral: -3 };
const answerNo = (answer: (enabled: boolean) => void) => answer(false);

interface Alert {
  title?: string;
  message?: string;
  press(button: string): void;
}

/** Plays the phone's system, as React Native's own modules show it. */
export function playReactNative(device: Device) {
  const direction = { isRTL: false };
  /** All alerts that have come up, the newest last. */
  const alerts: Alert[] = [];
  const showAlert = (alert: Omit<Alert, 'press'>, press: Alert['press']) =>
    void alerts.push({ ...alert, press });
  type AndroidAlert = Parameters<typeof showAlert>[0] & Partial<Record<keyof typeof ALERT_BUTTONS, string>>;
  type IosAlert = Parameters<typeof showAlert>[0] & { buttons?: Record<string, string>[] };

  function tellKeyboard(change: 'Show' | 'Hide', height: number) {
    const endCoordinates = { screenX: 0, screenY: WINDOW.height - height, width: WINDOW.width, height };
    for (const moment of device.os === 'ios' ? ['Will', 'Did'] : ['Did'])
      device.emit(`keyboard${moment}${change}`, { endCoordinates, duration: 0, easing: 'keyboard' });
  }

  return {
    direction,
    alerts,
    pressBackKey: () => device.emit('hardwareBackPress', {}),
    showKeyboard: () => tellKeyboard('Show', KEYBOARD_HEIGHT),
    hideKeyboard: () => tellKeyboard('Hide', 0),
    openLink: (url: string) => device.emit('url', { url }),
    answers: {
      PlatformConstants: {
        reactNativeVersion: { major: 0, minor: 86, patch: 3 },
        ...(device.os === 'android'
          ? { Version: 35, Release: '15', uiMode: 'normal' }
          : { osVersion: '18.0', systemName: 'iOS', interfaceIdiom: 'phone' }),
      },
      SourceCode: { scriptURL: 'http://localhost:8081/index.bundle' },
      DeviceInfo: { Dimensions: { window: display, screen: display }, isEdgeToEdge: true },
      StatusBarManager: { HEIGHT: 24, DEFAULT_BACKGROUND_COLOR: 0 },
      AppState: { initialAppState: 'active' },
      Appearance: { getColorScheme: () => 'light' },
      SettingsManager: { settings: {} },
      I18nManager: {
        // The app reads this as it starts, so a forced direction holds only from the next start.
        get isRTL() {
          return direction.isRTL;
        },
        doLeftAndRightSwapInRTL: true,
        forceRTL: (isRTL: boolean) => void (direction.isRTL = isRTL),
      },
      AccessibilityInfo: { isReduceMotionEnabled: answerNo, isTouchExplorationEnabled: answerNo },
      AccessibilityManager: { getCurrentReduceMotionState: answerNo, getCurrentVoiceOverState: answerNo },
      DialogManagerAndroid: {
        ...ALERT_BUTTONS,
        buttonClicked: 'buttonClicked',
        dismissed: 'dismissed',
        showAlert: (
          alert: AndroidAlert,
          _onFailure: unknown,
          onAction: (what: string, key: number) => void,
        ) =>
          showAlert(alert, (button) => {
            const [, key] = Object.entries(ALERT_BUTTONS).find(
              ([name]) => alert[name as keyof typeof ALERT_BUTTONS] === button,
            )!;
            onAction('buttonClicked', key);
          }),
      },
      AlertManager: {
        alertWithArgs: (alert: IosAlert, onPress: (key: string, typed: string) => void) =>
          showAlert(alert, (button) => {
            const pairs = (alert.buttons ?? []).flatMap((each) => Object.entries(each));
            onPress(pairs.find(([, text]) => text === button)![0], '');
          }),
      },
      PermissionsAndroid: {
        requestPermission: () => 'granted',
        requestMultiplePermissions: (permissions: string[]) =>
          Object.fromEntries(permissions.map((permission) => [permission, 'granted'])),
      },
      ShareModule: { share: () => ({ action: 'sharedAction' }) },
      ActionSheetManager: {
        showShareActionSheetWithOptions: (
          _options: object,
          _onFailure: unknown,
          onDone: (shared: boolean) => void,
        ) => device.later(() => onDone(true)),
      },
      ...(device.os === 'ios' && { IntentAndroid: null }),

      // JavaScript only probes for these: they belong to the old architecture and to developers' tools.
      UIManager: null,
      Timing: null,
      NativePerformanceCxx: null,
      ReactDevToolsSettingsManager: null,
      ReactDevToolsRuntimeSettingsModule: null,
    },
  };
}
