/*
 * Builds the encounter's reducers: two follow a request's state through `flagsOf`, and one answers
 * the audit action.
 */
import type { Reducer } from 'redux';
import { flagsOf } from '@/foundation/fixedNames/flagsOf';
import { requestSlice } from '@/foundation/request';
import { channelInfo } from '../state/channelInfo';
import { encounterData } from '../state/encounterData';
import { saveEncounterAuditHistoryAction } from './operations';

export const GetChannelInfoReducer = requestSlice([flagsOf(channelInfo, 'channelInfo')]);
export const DataForEncounterReducer = requestSlice([flagsOf(encounterData, 'encounterData')]);

/**
 * Each audit action yields a new empty object, which a comparison by reference sees as a change;
 * other actions keep the old one.
 */
export const SaveEncounterAuditHistoryReducer: Reducer<object> = (state = {}, { type }) =>
  type === saveEncounterAuditHistoryAction.type ? {} : state;
