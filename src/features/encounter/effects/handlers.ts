import { handleLatest, type Handlers } from '@/foundation/request';
import { channelInfo } from '../state/channelInfo';
import { encounterData } from '../state/encounterData';

export const encounterHandlers: Handlers = [handleLatest(channelInfo), handleLatest(encounterData)];
