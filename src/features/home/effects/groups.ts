import { handle, handleLatest } from '@/foundation/request';
import { affiliateEvent } from '../state/affiliateEvent';
import { banners, offers } from '../state/banners';

const watchFetchBanners = () => handleLatest(banners);
const watchFetchBannerOffers = () => handleLatest(offers);
const watchcaptureAffiliateEvent = () => handle(affiliateEvent);

export const homeGroups = [watchFetchBanners, watchFetchBannerOffers, watchcaptureAffiliateEvent];
