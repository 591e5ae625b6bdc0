import { randomUUID } from 'node:crypto';
import type { Offer } from '../build/Offer';
import type { Device } from './Device';
import * as expoClasses from './expoClasses';
import { fabric } from './fabric';
import { nativeModules, type Answers, type NativeCall } from './nativeModules';

const CONSOLE_LEVELS: Partial<Record<number, string>> = { 2: 'console.warn', 3: 'console.error' };

/** The names of React Native's own views start like this. `offer.views` lists only some of them. */
const CORE_VIEW = /^(RCT|Android)/;

interface Options {
  offer: Offer;
  answers: Answers;
  onCall(call: NativeCall): void;
  restartApp(): void;
}

/** The globals that React Native and Expo set up before a bundle runs. */
export function nativeGlobals(device: Device, { offer, answers, onCall, restartApp }: Options) {
  const { fault } = device;
  const hasView = (name: string) => CORE_VIEW.test(name) || offer.views.includes(name);

  return {
    RN$Bridgeless: true,
    RN$isRuntimeReady: () => true,
    RN$registerCallableModule: device.callables.set.bind(device.callables),
    RN$LegacyInterop_UIManager_getConstants: () => ({}),

    RN$useAlwaysAvailableJSErrorHandling: true,
    RN$hasHandledFatalException: () => false,
    RN$inExceptionHandler: () => false,
    RN$notifyOfFatalException() {},
    RN$handleException(thrown?: Error) {
      // A `console.error` comes here too, after the logging hook has had it.
      if (thrown?.name !== 'console.error') device.uncaught(thrown);
      return true;
    },
    nativeLoggingHook(text: string, level: number) {
      if (CONSOLE_LEVELS[level]) fault(`${CONSOLE_LEVELS[level]}: ${text}`);
    },

    nativeFabricUIManager: fabric(device, hasView),
    __nativeComponentRegistry__hasComponent: hasView,
    nativeModuleProxy: nativeModules({
      offered: offer.modules,
      answers,
      onCall,
      fault,
      createBase: () => ({}),
    }),

    expo: {
      ...expoClasses,
      uuidv4: randomUUID,
      reloadAppAsync: async () => device.later(restartApp),
      getViewConfig: () => ({ validAttributes: {}, directEventTypes: {} }),
      modules: nativeModules({
        offered: offer.expoModules,
        answers,
        onCall,
        fault,
        createBase(name) {
          const module = Object.assign(new expoClasses.NativeModule(), { __expo_module_name__: name });
          device.expoModules.set(name, module);
          return module;
        },
      }),
    },
  };
}
