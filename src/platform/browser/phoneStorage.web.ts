/** `?phone=NAME` names this window's phone, so that two windows do not share one session. */
const phone = new URLSearchParams(window.location.search).get('phone') ?? 'default';

/** One named shelf of this phone's share of the browser's storage. */
export function phoneStorage(shelf: 'app' | 'secure' | 'system') {
  const place = (key: string) => `${phone}:${shelf}:${key}`;
  return {
    get: (key: string) => localStorage.getItem(place(key)),
    set: (key: string, value: string) => localStorage.setItem(place(key), value),
    remove: (key: string) => localStorage.removeItem(place(key)),
  };
}
