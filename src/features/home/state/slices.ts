export { captureAffiliateEventReducer } from './affiliateEvent';
export { BannersReducer } from './banners';
