/*
 * Builds the handlers for the doctor list and page once, on import.
 */
import { handleLatest, type Handlers } from '@/foundation/request';
import { doctorList } from '../state/doctorList';
import { doctorPage } from '../state/doctorPage';

export const discoveryHandlers: Handlers = [handleLatest(doctorList), handleLatest(doctorPage)];
