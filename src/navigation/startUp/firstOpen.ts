import { deviceStorage } from '@/foundation/storage/deviceStorage';

export const isFirstOpen = async () => !(await deviceStorage.get('isAppOpenFirstTime').catch(() => null));

/** Called when the tour starts, not at launch, because choosing a language may restart the app before the tour. */
export const rememberFirstOpen = () =>
  deviceStorage.set('isAppOpenFirstTime', 'true').catch(() => console.warn('The first open was not stored'));
