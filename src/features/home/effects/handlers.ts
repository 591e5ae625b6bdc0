import { handleLatest, type Handlers } from '@/foundation/request';
import { banners, offers } from '../state/banners';

export const homeHandlers: Handlers = [handleLatest(banners), handleLatest(offers)];
