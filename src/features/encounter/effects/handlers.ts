/*
 * Joins the handlers of the two encounter reads with those that store and restore the joined call.
 */
import { handleLatest, type Handlers } from '@/foundation/request';
import { channelInfo } from '../state/channelInfo';
import { encounterData } from '../state/encounterData';
import { keptCall } from './keptCall';

export const encounterHandlers: Handlers = [
  handleLatest(channelInfo),
  handleLatest(encounterData),
  ...keptCall,
];
