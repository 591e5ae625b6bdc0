type Value = string | number | boolean;

/** Words a record as the query of an address, in the same order. Values are encoded, and empty ones left out. */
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

/** Joins values as segments of a path, encoded, so that none can reach into another part of the address. */
export const pathOf = (...values: Value[]) => values.map(encode).join('/');

// Half an emoji, as a cut-off search text can end in, would make the encoder throw.
const encode = (value: Value) =>
  encodeURIComponent(
    Array.from(String(value), (sign) => (/^[\ud800-\udfff]$/.test(sign) ? '\ufffd' : sign)).join(''),
  );
