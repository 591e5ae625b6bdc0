import { ApiClient, Endpoints, pathOf } from '@/foundation/api';
import { operation, requestSlice, underWay } from '@/foundation/request';
import type { AppointmentId, HtmlText } from '@/records';

export interface TextRecordUpdate {
  appointmentId: AppointmentId;
  /** Replaces the stored text whole. */
  updatedData: HtmlText;
}

const asJsonString = (text: string) => JSON.stringify(text);
const asItIs = (text: string) => text;

const update = (type: string, url: string, bodyOf: typeof asItIs) =>
  operation({
    type,
    run: ({ appointmentId, updatedData }: TextRecordUpdate) =>
      ApiClient.putRequestDataText(url + pathOf(appointmentId), bodyOf(updatedData)),
  });

/** The save of each text, under the name that the text has in an appointment. */
export const textUpdates = {
  diagnosis: update('UPDATE_APPOINTMENT_DIAGNOSIS', Endpoints.UPDATE_APPOINTMENT_DIAGNOSIS_URL, asJsonString),
  doctorNotes: update('UPDATE_APPOINTMENT_NOTES', Endpoints.UPDATE_APPOINTMENT_NOTES_URL, asItIs),
  /** The free text that is written in a call. The structured ones are in `prescriptions.ts`. */
  prescription: update(
    'UPDATE_APPOINTMENT_PRESCRIPTION_TEXT',
    Endpoints.UPDATE_APPOINTMENT_PRESCRIPTION_URL,
    asJsonString,
  ),
  followUpInstructions: update(
    'UPDATE_APPOINTMENT_INSTRUCTIONS',
    Endpoints.UPDATE_APPOINTMENT_INSTRUCTIONS_URL,
    asItIs,
  ),
};

export type RecordEditorType = keyof typeof textUpdates;

/** Which of them are being saved. */
export const UpdateAppointmentDataReducer = requestSlice([
  underWay('diagnosis', textUpdates.diagnosis),
  underWay('doctorNotes', textUpdates.doctorNotes),
  underWay('prescription', textUpdates.prescription),
  underWay('followUpInstructions', textUpdates.followUpInstructions),
]);
