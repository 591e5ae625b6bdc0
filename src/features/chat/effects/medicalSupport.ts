import { handle, handleFirst } from '@/foundation/request';
import { supportAgent, supportChatOpening } from '../state/medicalSupport';

export const watchGetMedicalSupport = () => handle(supportAgent);
export const watchOpenSupportChat = () => handleFirst(supportChatOpening);
