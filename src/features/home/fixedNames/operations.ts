import { ApiResponseClient, Endpoints, withQuery } from '@/foundation/api';
import { handle, operation } from '@/foundation/request';
import { device } from '@/platform/device';

export const CAPTURE_AFFILIATE_EVENT = 'GENERATE_AFFILIATE_LINK';

export const affiliateEvent = operation({
  type: CAPTURE_AFFILIATE_EVENT,
  names: {
    success: 'CAPTURE_AFFILIATE_EVENT_SUCCESS',
    failure: 'CAPTURE_AFFILIATE_EVENT_ERROR',
    toggle: 'CAPTURE_AFFILIATE_EVENT_SUCCESS_OR_ERROR_TOGGLE',
  },
  run: ({ code, eventType }: { code: string; eventType: string | number }) =>
    ApiResponseClient.postRequest(
      withQuery(Endpoints.CAPTURE_AFFILIATE_EVENT_URL, { code, eventType, platform: device.platformCode }),
    ),
});

export const unusedHomeHandlers = [handle(affiliateEvent)];
