import { flagsOf, outcomeOf } from '@/foundation/fixedNames/flagsOf';
import { requestSlice } from '@/foundation/request';
import { banners, offers } from '../state/banners';
import { affiliateEvent } from './operations';

export const captureAffiliateEventReducer = requestSlice(
  [outcomeOf(affiliateEvent, 'captureAffiliateEvent')],
  {
    on: {
      [affiliateEvent.types.toggle]: ({ captureAffiliateEventError }) => ({ captureAffiliateEventError }),
    },
  },
);

const noBannerError = () => ({ errorAllBanners: null });
const noOfferError = () => ({ errorBannerOffers: null });
export const BannersReducer = requestSlice(
  [
    flagsOf(banners, 'allBanners', {
      suffix: 'AllBanners',
      fields: {
        successAllBanners: 'isSuccessAllBanners',
        errorAllBanners: 'isErrorAllBanners',
        allBannersError: 'errorAllBanners',
      },
      fetchFirstTime: false,
    }),
    flagsOf(offers, 'allBannerOffers', {
      suffix: 'BannerOffers',
      fields: {
        successBannerOffers: 'isSuccessBannerOffers',
        errorBannerOffers: 'isErrorBannerOffers',
        allBannerOffersError: 'errorBannerOffers',
      },
      fetchFirstTime: false,
    }),
  ],
  {
    on: {
      [banners.types.request]: noBannerError,
      [banners.types.success]: noBannerError,
      [offers.types.request]: noOfferError,
      [offers.types.success]: noOfferError,
    },
  },
);
