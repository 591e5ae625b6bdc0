import { readBack } from '@/features/appointments/state/appointmentRequests';
import { ApiClient, Endpoints, pathOf, settled } from '@/foundation/api';
import { changedMeanwhile, operation, requestSlice, underWay } from '@/foundation/request';
import type { AppointmentId, HtmlText } from '@/records';
import { keepingUntouched } from './keepingUntouched';
import { storedHtml } from './recordHtml';
import { recordTextOf, type RecordEditorType } from './recordTextOf';

export type { RecordEditorType };

export interface TextRecordUpdate {
  appointmentId: AppointmentId;
  /** Replaces the stored text whole. */
  updatedData: HtmlText;
  /** The stored text over which it was written. Another one is not replaced unread. */
  over?: HtmlText;
  /** What earlier tries have sent: found stored, it has changed nowhere else. */
  tried?: HtmlText[];
}

const asJsonString = (text: string) => JSON.stringify(text);
const asItIs = (text: string) => text;

function update(field: RecordEditorType, type: string, url: string, bodyOf: typeof asItIs) {
  const readText = async (appointmentId: AppointmentId) =>
    recordTextOf(await readBack({ appointmentId }), field);

  async function run({ appointmentId, updatedData, over, tried = [] }: TextRecordUpdate) {
    const now = over === undefined ? undefined : await readText(appointmentId);
    // As their readers see them: servers differ in how they keep markup.
    const isOther = (text: HtmlText) => now !== undefined && storedHtml(now) !== storedHtml(text);
    if ([over ?? '', updatedData, ...tried].every(isOther)) throw changedMeanwhile(now);
    const sent = now === undefined ? updatedData : keepingUntouched(now, updatedData);
    return settled(ApiClient.putRequestDataText(url + pathOf(appointmentId), bodyOf(sent)), async () =>
      storedHtml(await readText(appointmentId)) === storedHtml(updatedData) ? updatedData : undefined,
    );
  }
  return operation({ type, run });
}

/** The save of each text, under the name that the text has in an appointment. */
export const textUpdates = {
  diagnosis: update(
    'diagnosis',
    'UPDATE_APPOINTMENT_DIAGNOSIS',
    Endpoints.UPDATE_APPOINTMENT_DIAGNOSIS_URL,
    asJsonString,
  ),
  doctorNotes: update(
    'doctorNotes',
    'UPDATE_APPOINTMENT_NOTES',
    Endpoints.UPDATE_APPOINTMENT_NOTES_URL,
    asItIs,
  ),
  /** The free text that is written in a call. The structured ones are in `prescriptions.ts`. */
  prescription: update(
    'prescription',
    'UPDATE_APPOINTMENT_PRESCRIPTION_TEXT',
    Endpoints.UPDATE_APPOINTMENT_PRESCRIPTION_URL,
    asJsonString,
  ),
  followUpInstructions: update(
    'followUpInstructions',
    'UPDATE_APPOINTMENT_INSTRUCTIONS',
    Endpoints.UPDATE_APPOINTMENT_INSTRUCTIONS_URL,
    asItIs,
  ),
};

/** Which of them are being saved. */
export const UpdateAppointmentDataReducer = requestSlice([
  underWay('diagnosis', textUpdates.diagnosis),
  underWay('doctorNotes', textUpdates.doctorNotes),
  underWay('prescription', textUpdates.prescription),
  underWay('followUpInstructions', textUpdates.followUpInstructions),
]);
