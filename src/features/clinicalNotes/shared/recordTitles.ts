import type { TranslationKey } from '@/foundation/i18n';
import type { RecordEditorType } from '../state/textRecords';

export const RECORD_TITLES: Record<RecordEditorType, TranslationKey> = {
  diagnosis: 'Appoinments:diagnosis',
  followUpInstructions: 'Appoinments:followUpInstructions',
  prescription: 'AppointmentDetails:prescription',
  doctorNotes: 'AppointmentDetails:doctorNotes',
};
