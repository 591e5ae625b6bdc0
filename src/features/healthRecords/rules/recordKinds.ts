import type { IconName } from '@/components/Icon';
import type { TranslationKey } from '@/foundation/i18n';
import type { RouteName } from '@/foundation/routes';
import type { RecordKind } from '@/records';

interface Pages {
  icon: IconName;
  title: TranslationKey;
  addText: TranslationKey;
  list: RouteName;
  add: RouteName;
  edit: RouteName;
}

/** The icon, the texts and the routes of each kind of record, in the order of the menu. */
export const RECORD_KINDS = {
  labs: {
    icon: 'testTube',
    title: 'Menu:labs',
    addText: 'Menu:addLabs',
    list: 'Labs',
    add: 'AddLabs',
    edit: 'EditLabs',
  },
  patientCondition: {
    icon: 'heartPulse',
    title: 'Menu:conditions',
    addText: 'Menu:addConditions',
    list: 'Conditions',
    add: 'AddConditions',
    edit: 'EditConditions',
  },
  medicalReport: {
    icon: 'clipboard',
    title: 'Menu:medicalReports',
    addText: 'Menu:addReports',
    list: 'Medical Reports',
    add: 'AddReports',
    edit: 'EditReports',
  },
  procedures: {
    icon: 'scalpel',
    title: 'Menu:procedures',
    addText: 'Menu:addProcedure',
    list: 'Procedures',
    add: 'AddProcedures',
    edit: 'EditProcedures',
  },
  medication: {
    icon: 'pill',
    title: 'Menu:medication',
    addText: 'Menu:addMedication',
    list: 'Medication',
    add: 'AddMedication',
    edit: 'EditMedication',
  },
  patientGenericHealthRecord: {
    icon: 'file',
    title: 'Menu:generic',
    addText: 'Menu:addHealth',
    list: 'GenericRecords',
    add: 'AddGeneric',
    edit: 'EditGeneric',
  },
} as const satisfies Record<RecordKind, Pages>;

/** The id of "Other" among the lab types and the names of procedures, where its text is translated. */
export const OTHER_ID = 1;
