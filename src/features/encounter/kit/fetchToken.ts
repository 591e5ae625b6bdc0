import type { RtcProps } from './types';

/** Nothing of the answer is logged: it is the key to the call. */
export async function fetchToken({
  tokenUrl,
  channel,
  uid = 0,
}: Pick<RtcProps, 'tokenUrl' | 'channel' | 'uid'>) {
  const response = await fetch(`${tokenUrl}/rtc/${encodeURIComponent(channel)}/publisher/uid/${uid}`);
  const { rtcToken } = (await response.json()) as { rtcToken?: string };
  if (!response.ok || !rtcToken) throw new Error(`The token service answered ${response.status}`);
  return rtcToken;
}
