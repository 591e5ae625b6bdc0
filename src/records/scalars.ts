/** "DD-MM-YYYY HH:mm:ss", always UTC. */
export type ServerDateTime = string;
/** "DD-MM-YYYY", a calendar day without a zone. */
export type ServerDate = string;
/** Text that holds a T as JSON, or "", "null" or "{}" for none: parse it guarded. */
export type JsonText<T> = string & { readonly __holds?: T };
/** Markup written by a doctor: show allow-listed tags only. */
export type HtmlText = string;
/** Two letters, upper case. */
export type CountryCode = string;
/** Every amount is in US dollars unless it is marked Lyd. */
export type Usd = number;
export type Lyd = number;

/** `user.id`: signs in, owns the wallet, is the chat user id (as text). */
export type AccountId = number;
/** `id` of a patient profile. Never equal to the account id. */
export type PatientId = number;
/** `id` of a doctor profile. Never equal to the account id. */
export type DoctorId = number;
export type AppointmentId = number;
export type ClinicId = number;
export type SpecialityId = number;
