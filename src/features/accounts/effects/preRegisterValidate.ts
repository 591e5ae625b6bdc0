import { handleLatest } from '@/foundation/request';
import { preRegisterValidate } from '../state/preRegisterValidate';

export const watchPreRegisterValidate = () => handleLatest(preRegisterValidate);
