import type { SagaIterator } from 'redux-saga';
import { put, takeEvery } from 'redux-saga/effects';
import { notificationList } from '@/features/notifications/state/notifications';
import { doctorPersonalProfileUpdate } from '@/features/profiles/state/doctorPersonalProfileUpdate';
import { patientProfileUpdate } from '@/features/profiles/state/patientProfileUpdate';
import { handle, handleLatest } from '@/foundation/request';
import { affiliateEvent } from '../state/affiliateEvent';
import { banners, offers } from '../state/banners';

const watchFetchBanners = () => handleLatest(banners);
const watchFetchBannerOffers = () => handleLatest(offers);
const watchcaptureAffiliateEvent = () => handle(affiliateEvent);

/** The account's language may have changed, and the notifications' with it. */
function* watchProfileUpdates(): SagaIterator {
  yield takeEvery(
    [patientProfileUpdate.types.success, doctorPersonalProfileUpdate.types.success],
    function* () {
      yield put(notificationList.outdated());
    },
  );
}

export const homeGroups = [
  watchProfileUpdates,
  watchFetchBanners,
  watchFetchBannerOffers,
  watchcaptureAffiliateEvent,
];
