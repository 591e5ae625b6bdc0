import type { AppointmentId, JsonText, PatientId, ServerDate } from './scalars';

export interface StoredFile {
  contentType: string;
  fileName: string;
  url: string;
  uuid: string;
}
/** A file that a record is to have. One without `uuid` is new. */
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
/** A specimen as it is taken for one lab type: the id names the pair. */
export interface LabTypeSpecimen {
  id: number;
  labSpecimen?: { name: string } | null;
}

/** Of a health record only the id is counted on. */
type Stored<Members> = { id: number } & { [Name in keyof Members]?: Members[Name] | null };

export type PatientCondition = Stored<{
  patientId: PatientId;
  appointmentId: AppointmentId;
  name: string;
  comments: string;
  startDate: ServerDate;
  /** Null: on-going. */
  endDate: ServerDate;
}>;
export type PatientLab = Stored<{
  /** Follows from the specimen. Id 1 is "Other". */
  labType: NameOption;
  /** Empty for "Other". */
  patientLabTypeSpecimenDTO: Array<{ labTypeSpecimen?: LabTypeSpecimen | null }>;
  /** Null unless "Other". */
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
  /** Id 1 is "Other": the name is `nameOther`. */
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
  /** Null: on-going. */
  endDate: ServerDate;
  imageUrl: JsonText<StoredFile[]>;
}>;
export type GenericHealthRecord = Stored<{
  name: string;
  description: string;
  appointment: { appointmentId: AppointmentId };
  patient: { id?: PatientId };
  /** `imageUrl` in the other kinds. */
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

/** What an add sends. An update sends the same, or the whole record, with `id`. */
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
/** Entries of the server's lists. Whatever stands beside an id, the id counts. */
type Choices<Name extends string> = Record<Name, { id?: number }>;
