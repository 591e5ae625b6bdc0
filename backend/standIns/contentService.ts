/** Plays the content service, which publishes banners and offers to anybody. */
import type { BannerList, LangKey } from '@/records';
import * as input from '../http/input';
import { resource } from '../http/resource';
import { found } from '../refusals';
import { banners, type PublishedBanner } from '../seeds/banners';
import { addressOf } from '../views/addresses';

export const contentService = resource();

const GROUNDS = ['#1D3557', '#457C9D', '#3E8C6B'];

/**
 * Draws the banner as SVG text, so no picture files are needed. The ground colour follows from the
 * id: banner 4 gives 4 % 3 = 1 and so `#457C9D`.
 */
const pictureOf = ({ bannerId, title }: PublishedBanner, language: LangKey) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 360 160" preserveAspectRatio="xMidYMid slice" fill="#fff">
    <path d="M0 0h360v160H0z" fill="${GROUNDS[bannerId % GROUNDS.length]}"/>
    <g opacity=".12"><circle cx="335" cy="15" r="75"/><circle cx="20" cy="165" r="60"/></g>
    <text x="180" y="87" text-anchor="middle" font-family="sans-serif" font-size="21" font-weight="bold">${title[language]}</text>
  </svg>`;

contentService.get('/mobile-add-banners/get-all-filtered', (c) => {
  const query = c.req.query();
  const wanted = input.oneOf(['generic', 'offer'])(query.bannerType);
  // The app asks for offers without a locale, and gets them in the device's language.
  const language = query.locale ? input.language(query.locale.slice(0, 2)) : c.var.language;
  // A banner without a `userType` takes over the one in the query and so matches any kind of user.
  // `kind`, `userType` and the titles in both languages are taken out of the answer, and `title`
  // is put back in the one language. The picture's address carries the id and language that the
  // route below reads.
  const content = banners
    .filter(({ kind, userType = query.userType }) => kind === wanted && userType === query.userType)
    .map(({ kind, userType, title, ...banner }) => ({
      ...banner,
      title: title[language],
      media: [{ url: addressOf(c, `/banner-pictures/${banner.bannerId}/${language}`) }],
    }));
  return c.json<BannerList>({ content });
});

contentService.get('/banner-pictures/:id/:language', (c) => {
  // The ids are compared as text, so `07` does not find banner 7 but is refused like an unknown
  // id.
  const banner = found(banners.find(({ bannerId }) => String(bannerId) === c.req.param('id')));
  const picture = pictureOf(banner, input.language(c.req.param('language')));
  return c.body(picture, 200, { 'Content-Type': 'image/svg+xml; charset=utf-8' });
});
