import { handle } from '@/foundation/request';
import { preRegisterValidate } from '../state/preRegisterValidate';

export const watchPreRegisterValidate = () => handle(preRegisterValidate);
