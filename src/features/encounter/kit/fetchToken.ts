import type { RtcProps } from './types';

/** The answer is never logged: whoever has its token can join the call. */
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
