/*
 * Names the action creators of the voice line request for the code that dispatches them.
 */
import { htiNumber } from './htiNumber';

export const {
  request: fetchHTINumberDataAction,
  success: fetchHTINumberDataSuccessAction,
  failure: fetchHTINumberDataErrorAction,
  toggle: fetchHTINumberDataSuccessOrErrorToggleAction,
  reset: fetchHTINumberDataResetAction,
} = htiNumber;
