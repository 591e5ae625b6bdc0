/*
 * Builds the voice line's reducer from the request's flags, under the field `htiNumberData`.
 */
import { flagsOf } from '@/foundation/fixedNames/flagsOf';
import { requestSlice } from '@/foundation/request';
import { htiNumber } from '../state/htiNumber';

export const FetchHTINumberDataReducer = requestSlice([flagsOf(htiNumber, 'htiNumberData')]);
