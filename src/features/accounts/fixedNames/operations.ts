import { ApiClient, Endpoints, pathOf } from '@/foundation/api';
import { handleLatest, operation } from '@/foundation/request';

export const validateResetKey = operation({
  type: 'VALIDATE_RESET_KEY',
  names: {
    success: 'VALIDATE_RESET_KEY_SUCCESSFUL',
    toggle: 'VALIDATE_RESET_KEY_SUCCESSFUL_AND_ERROR_TOGGLE',
  },
  failureIn: 'payload',
  run: ({ data }: { data: { key: string; email: string } }) =>
    ApiClient.getRequestData(`${Endpoints.RESET_KEY_VALIDATION}/${pathOf(data.key, data.email)}/`),
});

export const unusedAccountsHandlers = [handleLatest(validateResetKey)];
