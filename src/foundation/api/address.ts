type Value = string | number | boolean;

/** The query text of a record, in its order, with every value encoded and those without one left out. */
export const getQueryParams = (record: Record<string, Value | null | undefined>) =>
  Object.entries(record)
    .filter((entry): entry is [string, Value] => entry[1] != null && entry[1] !== '')
    .map(([key, value]) => `${encode(key)}=${encode(value)}`)
    .join('&');

export function withQuery(url: string, record: Parameters<typeof getQueryParams>[0]) {
  const query = getQueryParams(record);
  return query ? url + separatorAfter(url) + query : url;
}

const separatorAfter = (url: string) => (!url.includes('?') ? '?' : /[?&]$/.test(url) ? '' : '&');

/** Values as path segments, so that none can reach into another part of the address. */
export const pathOf = (...values: Value[]) => values.map(encode).join('/');

// Half an emoji, as a cut-off search text can end in, would make the encoder throw.
const encode = (value: Value) =>
  encodeURIComponent(
    Array.from(String(value), (sign) => (/^[\ud800-\udfff]$/.test(sign) ? '\ufffd' : sign)).join(''),
  );
