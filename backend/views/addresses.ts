import type { Call } from '../http/resource';
import type { Account } from '../model/State';

/** An address with the host name that the caller has used, since an emulator knows this machine by another name. */
export const addressOf = (c: Call, path: string) => new URL(path, c.req.url).href;

export const fileAddress = (c: Call, id: string) => addressOf(c, `/files/${id}`);

export const pictureAddress = (c: Call, { picture }: Pick<Account, 'picture'>) =>
  picture && fileAddress(c, picture);
