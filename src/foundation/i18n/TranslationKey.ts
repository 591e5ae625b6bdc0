import type { Translations } from './en';

type Paths<Table> = {
  [Key in keyof Table & string]: Table[Key] extends string ? Key : `${Key}:${Paths<Table[Key]>}`;
}[keyof Table & string];

/** Namespace, colon, key: "Generic:error", or "Calendar:errors:endTime" in the one nested group. */
export type TranslationKey = Paths<Translations>;
