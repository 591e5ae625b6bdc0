import type { LabTypeSpecimen, NameOption, RecordKind, RecordOf, StoredFile, TextOption } from '@/records';
import type { Call } from '../http/resource';
import type { Choice, HealthRecord } from '../model/HealthRecord';
import { byId } from '../seeds/byId';
import * as lists from '../seeds/recordChoices';
import { fileAddress } from './addresses';

export const nameOption = (c: Call, { id, name }: Choice): NameOption => ({ id, name: name[c.var.language] });

export const textOption = (c: Call, { id, name }: Choice): TextOption => ({ id, text: name[c.var.language] });

export const specimenView = (c: Call, { id, name }: Choice): LabTypeSpecimen => ({
  id,
  labSpecimen: { name: name[c.var.language] },
});

const entryOf = <Entry extends Choice>(list: Entry[], chosen?: { id?: number } | null) =>
  byId(list, chosen?.id ?? NaN);

function filesText(c: Call, { attachments }: HealthRecord) {
  const shown = attachments.flatMap(({ uuid, fileName, awaitsConfirmation }): StoredFile[] => {
    const file = c.var.state.files.get(uuid);
    if (awaitsConfirmation || !file?.bytes) return [];
    return [{ contentType: file.contentType, fileName, url: fileAddress(c, uuid), uuid }];
  });
  return JSON.stringify(shown);
}

const views: { [Kind in RecordKind]: (c: Call, record: HealthRecord<Kind>) => Omit<RecordOf<Kind>, 'id'> } = {
  patientCondition: (_, { details, patient }) => ({ ...details, patientId: patient.id, appointmentId: null }),

  labs(c, record) {
    const taken = (record.details.patientLabTypeSpecimenDTO ?? []).map(({ labTypeSpecimen }) =>
      entryOf(lists.specimens, labTypeSpecimen),
    );
    return {
      ...record.details,
      labType: nameOption(c, byId(lists.labTypes, taken[0]?.labTypeId ?? lists.OTHER_ID)),
      patientLabTypeSpecimenDTO: taken.map((specimen) => ({ labTypeSpecimen: specimenView(c, specimen) })),
      imageUrl: filesText(c, record),
    };
  },

  medicalReport: (c, record) => ({ ...record.details, imageUrl: filesText(c, record) }),

  medication: (c, record) => ({
    ...record.details,
    route: nameOption(c, entryOf(lists.medicationRoutes, record.details.route)),
    frequency: nameOption(c, entryOf(lists.medicationFrequencies, record.details.frequency)),
    imageUrl: filesText(c, record),
  }),

  procedures: (c, record) => ({
    ...record.details,
    name: textOption(c, entryOf(lists.procedureNames, record.details.name)),
    type: textOption(c, entryOf(lists.procedureTypes, record.details.type)),
    location: textOption(c, entryOf(lists.procedureLocations, record.details.location)),
    imageUrl: filesText(c, record),
  }),

  patientGenericHealthRecord: (c, record) => ({
    ...record.details,
    patient: { id: record.patient.id },
    fileUrl: filesText(c, record),
  }),
};

export const healthRecordView = <Kind extends RecordKind>(c: Call, record: HealthRecord<Kind>) => ({
  id: record.id,
  ...views[record.kind](c, record),
});
