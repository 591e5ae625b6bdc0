/** "DD-MM-YYYY HH:mm:ss", always UTC. */
export type ServerDateTime = string;
/** "DD-MM-YYYY", a calendar day without a zone. */
export type ServerDate = string;
/** A text that holds a T as JSON, or "", "null" or "{}" for none. It may also be broken, so guard the parsing. */
export type JsonText<T> = string & { readonly __holds?: T };
/** Markup that a doctor has written. Show only the tags of an allow-list. */
export type HtmlText = string;
/** Two letters, upper case. */
export type CountryCode = string;
/** Every amount is in US dollars unless it is marked Lyd. */
export type Usd = number;
export type Lyd = number;

/** `user.id`. The account signs in and owns the wallet. As a text this is also the user's id in the chat. */
export type AccountId = number;
/** The `id` of a patient's profile, not of the account. */
export type PatientId = number;
/** The `id` of a doctor's profile, not of the account. */
export type DoctorId = number;
export type AppointmentId = number;
export type ClinicId = number;
export type SpecialityId = number;
