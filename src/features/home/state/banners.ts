import { ApiClient, Endpoints, usableList, withQuery } from '@/foundation/api';
import { BuildConfig } from '@/foundation/config/BuildConfig';
import { isRTL } from '@/foundation/i18n';
import { readOperation, requestSlice } from '@/foundation/request';
import type { Banner, BannerList, TargetGroup } from '@/records';

async function readBanners(bannerType: 'generic' | 'offer', group: TargetGroup, locale?: string) {
  const { gender, age, specialityId, userType } = group;
  const testBanner = BuildConfig.environment === 'Development';
  const query = { gender, age, specialityId, userType, locale, testBanner, bannerType };
  const answer = await ApiClient.getRequestDataStrapi<BannerList | null>(
    withQuery(Endpoints.FETCH_ALL_BANNERS_URL, query),
  );
  return usableList(answer?.content ?? []);
}

export const banners = readOperation({
  type: 'FETCH_BANNERS',
  names: { reset: 'RESET_ALL_BANNERS' },
  field: 'allBanners',
  // By default the list would belong to the `group`, which holds the user's age, and vanish on his birthday.
  about: () => '',
  run: (group: TargetGroup) => readBanners('generic', group, isRTL ? 'ar-LY' : 'en'),
});

export const offers = readOperation({
  type: 'FETCH_BANNER_OFFERS',
  names: { reset: 'RESET_ALL_BANNER_OFFERS' },
  field: 'allBannerOffers',
  about: () => '',
  run: (group: TargetGroup) => readBanners('offer', group),
});

const noBanners = () => ({ allBanners: [] as Banner[] | null });
const noOffers = () => ({ allBannerOffers: [] as Banner[] | null });

/** If a list cannot be read, it is emptied: the banners that we hold may have been withdrawn. */
export const BannersReducer = requestSlice([banners, offers], {
  initial: { ...noBanners(), ...noOffers() },
  on: {
    [banners.types.failure]: noBanners,
    [banners.types.reset]: noBanners,
    [offers.types.failure]: noOffers,
    [offers.types.reset]: noOffers,
  },
});
