import { creatorsOf } from '@/foundation/fixedNames/creatorsOf';
import { banners, offers } from '../state/banners';
import { affiliateEvent } from './operations';

export const homeCreators = {
  ...creatorsOf('fetchBanners', banners, { toggle: null, reset: 'resetAllBannersAction' }),
  ...creatorsOf('fetchBannerOffers', offers, { toggle: null, reset: 'resetBannerOffersAction' }),
  ...creatorsOf('captureAffiliateEvent', affiliateEvent, {
    toggle: 'captureAffiliateEventSuccessAndErrorToggleAction',
  }),
};
