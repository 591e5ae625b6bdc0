import { affiliateEvent } from './affiliateEvent';
import { banners, offers } from './banners';

export const {
  request: fetchBannersAction,
  success: fetchBannersSuccessAction,
  failure: fetchBannersErrorAction,
  reset: resetAllBannersAction,
} = banners;

export const {
  request: fetchBannerOffersAction,
  success: fetchBannerOffersSuccessAction,
  failure: fetchBannerOffersErrorAction,
  reset: resetBannerOffersAction,
} = offers;

export const {
  request: captureAffiliateEventAction,
  success: captureAffiliateEventSuccessAction,
  failure: captureAffiliateEventErrorAction,
  toggle: captureAffiliateEventSuccessAndErrorToggleAction,
} = affiliateEvent;
