// What the app and its libraries ask of the system: its settings, dialogs, links and permissions.
import { cancelIdleCallback, later, queueMicrotask, requestIdleCallback } from './clock.ts';
import { engine, SETTINGS } from './engine.ts';
import { PIXELS, SAFE_AREA, STATUS_BAR, WINDOW } from './screen.ts';

type Tell<Value> = (value: Value) => void;
const tellNo = (tell: Tell<boolean>) => tell(false);

type Alert = {
  title?: string;
  message?: string;
  items?: string[];
  buttons?: Record<string, string>[];
  buttonPositive?: string;
  buttonNegative?: string;
};
/** Somebody reads it and lets it go. */
const showAlert = (given: Alert, leave: () => void) => {
  const { title, message, items = [], buttons = [], buttonPositive, buttonNegative } = given;
  const texts = [title, message, ...items, ...buttons.flatMap(Object.values), buttonPositive, buttonNegative];
  engine.tell('ALERT', texts.filter(Boolean).join(' / '));
  later(leave, 300);
};

const links = {
  getInitialURL: async () => null,
  canOpenURL: async () => true,
  openURL: async (url: string) => engine.tell('LEFT', url),
  openSettings: async () => {},
};

type DateQuestion = { minimumDate?: number; value?: number };
const chooseDate = ({ minimumDate, value }: DateQuestion) => ({
  timestamp: value ?? Math.max(minimumDate ?? 0, Date.now()),
  utcOffset: 420,
});

type Fault = {
  message: string;
  isFatal: boolean;
  stack?: { methodName: string; lineNumber: number; column: number }[];
};
const reportException = ({ message, stack = [], isFatal }: Fault) => {
  const lines = stack
    .slice(0, 12)
    .map(({ methodName, lineNumber, column }) => `    at ${methodName} (${lineNumber}:${column})`);
  engine.tell(isFatal ? 'ERROR' : 'CONSOLE', [message, ...lines].join('\n'));
};

export const systemModules = {
  PlatformConstants: {
    getConstants: () => ({
      isTesting: false,
      isDisableAnimations: false,
      uiMode: 'normal',
      Version: 35,
      Release: '15',
      Serial: '',
      Fingerprint: '',
      Model: 'Phone',
      Manufacturer: 'Maker',
      Brand: 'Brand',
      osVersion: '18.5',
      systemName: 'iOS',
      interfaceIdiom: 'phone',
      forceTouchAvailable: false,
      reactNativeVersion: { major: 0, minor: 86, patch: 3, prerelease: null },
    }),
  },
  DeviceInfo: {
    getConstants: () => ({
      Dimensions: {
        window: WINDOW,
        screen: WINDOW,
        windowPhysicalPixels: PIXELS,
        screenPhysicalPixels: PIXELS,
      },
    }),
  },
  RNCSafeAreaContext: { getConstants: () => ({ initialWindowMetrics: SAFE_AREA }) },
  StatusBarManager: {
    getConstants: () => ({ HEIGHT: STATUS_BAR, DEFAULT_BACKGROUND_COLOR: 0 }),
    getHeight: (tell: Tell<object>) => tell({ height: STATUS_BAR }),
  },
  SourceCode: { getConstants: () => ({ scriptURL: 'file://app/main.jsbundle' }) },
  I18nManager: {
    getConstants: () => ({ isRTL: false, doLeftAndRightSwapInRTL: true, localeIdentifier: 'en_US' }),
  },
  AppState: {
    getConstants: () => ({ initialAppState: 'active' }),
    getCurrentAppState: (tell: Tell<object>) => tell({ app_state: 'active' }),
  },
  Appearance: { getColorScheme: () => SETTINGS.scheme },
  BlobModule: { getConstants: () => ({ BLOB_URI_SCHEME: 'content', BLOB_URI_HOST: 'blob' }) },
  AccessibilityInfo: {
    isReduceMotionEnabled: tellNo,
    isTouchExplorationEnabled: tellNo,
    isInvertColorsEnabled: tellNo,
    isGrayscaleEnabled: tellNo,
    isHighTextContrastEnabled: tellNo,
    isAccessibilityServiceEnabled: tellNo,
    getRecommendedTimeoutMillis: (ms: number, tell: Tell<number>) => tell(ms),
  },
  AccessibilityManager: {
    getCurrentBoldTextState: tellNo,
    getCurrentGrayscaleState: tellNo,
    getCurrentInvertColorsState: tellNo,
    getCurrentReduceMotionState: tellNo,
    getCurrentPrefersCrossFadeTransitionsState: tellNo,
    getCurrentReduceTransparencyState: tellNo,
    getCurrentVoiceOverState: tellNo,
    getCurrentDarkerSystemColorsState: tellNo,
  },
  NativeMicrotasksCxx: { queueMicrotask },
  NativeIdleCallbacksCxx: { requestIdleCallback, cancelIdleCallback },
  ExceptionsManager: { reportException },

  AlertManager: {
    alertWithArgs: (given: Alert, done: (button: number, text: string) => void) =>
      showAlert(given, () => done(0, '')),
  },
  DialogManagerAndroid: {
    getConstants: () => ({
      buttonClicked: 'buttonClicked',
      dismissed: 'dismissed',
      buttonPositive: -1,
      buttonNegative: -2,
      buttonNeutral: -3,
    }),
    showAlert: (given: Alert, _failed: unknown, done: Tell<string>) =>
      showAlert(given, () => done('dismissed')),
  },
  DeviceEventManager: {
    invokeDefaultBackPressHandler: () => engine.tell('LEFT', 'The app is left with "back"'),
  },
  IntentAndroid: links,
  LinkingManager: links,
  PermissionsAndroid: {
    checkPermission: async () => true,
    requestPermission: async () => 'granted',
    requestMultiplePermissions: async (all: string[]) =>
      Object.fromEntries(all.map((each) => [each, 'granted'])),
  },
  ShareModule: { getConstants: () => ({}), share: async () => ({ action: 'sharedAction' }) },
  RNCDatePicker: {
    open: async (given: DateQuestion) => ({ action: 'dateSetAction', ...chooseDate(given) }),
    dismiss: async () => true,
  },
  RNCTimePicker: {
    open: async (given: DateQuestion) => ({ action: 'timeSetAction', ...chooseDate(given) }),
    dismiss: async () => true,
  },
};
