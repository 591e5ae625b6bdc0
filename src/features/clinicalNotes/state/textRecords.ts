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
  /** The new text. It replaces the whole stored one. */
  updatedData: HtmlText;
  /** The stored text that the doctor saw when he began. If the server holds another one by now, it is not replaced. */
  over?: HtmlText;
  /** The texts that were sent before. If the server holds one of these, nobody else has changed the text. */
  tried?: HtmlText[];
}

const asJsonString = (text: string) => JSON.stringify(text);
const asItIs = (text: string) => text;

function update(field: RecordEditorType, type: string, url: string, bodyOf: typeof asItIs) {
  const readText = async (appointmentId: AppointmentId) =>
    recordTextOf(await readBack({ appointmentId }), field);

  async function run({ appointmentId, updatedData, over, tried = [] }: TextRecordUpdate) {
    const now = over === undefined ? undefined : await readText(appointmentId);
    // Compares what a reader would see, since a server may store the same text with other markup.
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
  /** The prescription as free text. Prescriptions from the form, with medicine and dose, are in `prescriptions.ts`. */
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

/** Which of the four texts are being saved. */
export const UpdateAppointmentDataReducer = requestSlice([
  underWay('diagnosis', textUpdates.diagnosis),
  underWay('doctorNotes', textUpdates.doctorNotes),
  underWay('prescription', textUpdates.prescription),
  underWay('followUpInstructions', textUpdates.followUpInstructions),
]);
