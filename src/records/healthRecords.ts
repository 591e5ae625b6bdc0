import type { AppointmentId, JsonText, PatientId, ServerDate } from './scalars';

export interface StoredFile {
  contentType: string;
  fileName: string;
  url: string;
  uuid: string;
}
/** A file that a record is to have after the request. A new one has no `uuid` yet. */
export interface UploadFileDescriptor {
  contentType: string;
  fileName: string;
  url: null;
  uuid: string | null;
}
export interface UploadAddress {
  url: string;
}

export interface NameOption {
  id: number;
  name: string;
}
export interface TextOption {
  id: number;
  text: string;
}
/** A specimen that is taken for one lab type. The id stands for the two together. */
export interface LabTypeSpecimen {
  id: number;
  labSpecimen?: { name: string } | null;
}

/** A health record as it is stored. The app relies on the id alone, since any other member may be missing. */
type Stored<Members> = { id: number } & { [Name in keyof Members]?: Members[Name] | null };

export type PatientCondition = Stored<{
  patientId: PatientId;
  appointmentId: AppointmentId;
  name: string;
  comments: string;
  startDate: ServerDate;
  /** Null if it is on-going. */
  endDate: ServerDate;
}>;
export type PatientLab = Stored<{
  /** The lab type follows from the specimen. Id 1 is "Other". */
  labType: NameOption;
  /** Empty if the lab type is "Other". */
  patientLabTypeSpecimenDTO: Array<{ labTypeSpecimen?: LabTypeSpecimen | null }>;
  /** Null unless the lab type is "Other", as is `specimenTypeOther`. */
  nameOther: string;
  specimenTypeOther: string;
  description: string;
  dateRecorded: ServerDate;
  imageUrl: JsonText<StoredFile[]>;
}>;
export type MedicalReport = Stored<{
  issuedBy: string;
  comments: string;
  dateIssued: ServerDate;
  imageUrl: JsonText<StoredFile[]>;
}>;
export type PatientProcedure = Stored<{
  /** If the id is 1, for "Other", the name stands in `nameOther`. */
  name: TextOption;
  nameOther: string;
  type: TextOption;
  location: TextOption;
  description: string;
  dateRecorded: ServerDate;
  imageUrl: JsonText<StoredFile[]>;
}>;
export type PatientMedication = Stored<{
  name: string;
  strength: string;
  doctorDirections: string;
  route: NameOption;
  frequency: NameOption;
  startDate: ServerDate;
  /** Null if it is on-going. */
  endDate: ServerDate;
  imageUrl: JsonText<StoredFile[]>;
}>;
export type GenericHealthRecord = Stored<{
  name: string;
  description: string;
  appointment: { appointmentId: AppointmentId };
  patient: { id?: PatientId };
  /** In the other kinds of record this is `imageUrl`. */
  fileUrl: JsonText<StoredFile[]>;
}>;

export interface PatientHealthRecords {
  patientCondition: PatientCondition[];
  labs: PatientLab[];
  medicalReport: MedicalReport[];
  medication: PatientMedication[];
  procedures: PatientProcedure[];
  patientGenericHealthRecord: GenericHealthRecord[];
}
/** The six kinds of record, by the names of their lists. */
export type RecordKind = keyof PatientHealthRecords;
export type RecordOf<Kind extends RecordKind> = PatientHealthRecords[Kind][number];

/** What is sent to add a record. An update sends the same, or the whole record, with `id`. */
export interface RecordRequests {
  patientCondition: Omit<PatientCondition, 'id'>;
  labs: Pick<
    PatientLab,
    'dateRecorded' | 'description' | 'patientLabTypeSpecimenDTO' | 'nameOther' | 'specimenTypeOther'
  >;
  medicalReport: Omit<MedicalReport, 'id' | 'imageUrl'>;
  medication: Omit<PatientMedication, 'id' | 'imageUrl' | 'route' | 'frequency'> &
    Choices<'route' | 'frequency'>;
  procedures: Pick<PatientProcedure, 'dateRecorded' | 'description' | 'nameOther'> &
    Choices<'name' | 'type' | 'location'>;
  patientGenericHealthRecord: Omit<GenericHealthRecord, 'id' | 'fileUrl'>;
}
/** Members that hold an entry of one of the server's lists. The id alone counts, whatever stands beside it. */
type Choices<Name extends string> = Record<Name, { id?: number }>;
