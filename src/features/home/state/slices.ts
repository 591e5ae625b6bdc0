export { BannersReducer } from './banners';
