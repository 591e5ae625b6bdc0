import { handleLatest } from '@/foundation/request';
import { pusherDoctor } from '../state/pusherDoctor';
import { pusherSpecialty } from '../state/pusherSpecialty';

export const watchPusherSpecialty = () => handleLatest(pusherSpecialty);
export const watchPusherDoctor = () => handleLatest(pusherDoctor);
