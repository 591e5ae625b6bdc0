/** `?phone=NAME` names this window's phone, so that two windows do not share one session. */
const phone = new URLSearchParams(window.location.search).get('phone') ?? 'default';

/** One part of this phone's storage. The other parts, and the other phones, have keys of their own. */
export function phoneStorage(part: 'app' | 'secure' | 'system') {
  const place = (key: string) => `${phone}:${part}:${key}`;
  return {
    get: (key: string) => localStorage.getItem(place(key)),
    set: (key: string, value: string) => localStorage.setItem(place(key), value),
    remove: (key: string) => localStorage.removeItem(place(key)),
  };
}
