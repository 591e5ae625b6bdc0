/*
 * Turns a raw appointment status into translated text and a colour. A status passes through
 * `SYNONYMS` and then `LOOKS`, whose pair serves both the label and the colour, while the calendar
 * looks in its own map first. The maps hold translation keys and not text, so each call translates
 * into the language of that moment.
 */
import { t, type TranslationKey } from '@/foundation/i18n';
import { COLORS } from '@/foundation/theme';
import {
  AppointmentStatus as Status,
  changeCallStatusValues,
  notConductedReasonValues,
} from '../state/AppointmentStatus';

/**
 * Keys are compared without conversion: 1 is found, '1' is not. The key type `unknown` lets
 * callers pass whatever arrived.
 */
const LOOKS = new Map<unknown, [label: TranslationKey, color: string]>([
  [Status.PENDING, ['appointmentCard:pending', COLORS.PENDING]],
  [Status.APPROVED, ['appointmentCard:approved', COLORS.FEEDBACK_POSITIVE]],
  [Status.REJECTED, ['appointmentCard:rejected', COLORS.RED]],
  [Status.CANCELLED, ['appointmentCard:cancelled', COLORS.DARK_GREY]],
  [Status.REFERRED, ['appointmentCard:referred', COLORS.RED]],
  [Status.CONDUCTED, ['appointmentCard:conducted', COLORS.CONDUCTED]],
  [Status.NOT_CONDUCTED, ['appointmentCard:notConducted', COLORS.NOT_CONDUCTED]],
  [Status.INSTANT_PENDING, ['appointmentCard:pending', COLORS.WARNING]],
  [Status.INSTANT_REVIEW, ['appointmentCard:inReview', COLORS.INFO]],
  [Status.INSTANT_DECLINED, ['appointmentCard:declined', COLORS.RED]],
  [Status.INSTANT_STARTED, ['appointmentCard:started', COLORS.FEEDBACK_POSITIVE]],
  [Status.INSTANT_APPROVED, ['appointmentCard:approved', COLORS.FEEDBACK_POSITIVE]],
  [Status.INSTANT_CONDUCTED, ['appointmentCard:conducted', COLORS.FEEDBACK_POSITIVE]],
  [Status.INSTANT_NOT_CONDUCTED, ['appointmentCard:notConducted', COLORS.LIGHT_RED]],
  [Status.INSTANT_CANCELLED, ['appointmentCard:cancelled', COLORS.DARK_GREY]],
]);
/** Other values by which the server means the same status. */
const SYNONYMS = new Map<unknown, number>([
  [7, Status.CONDUCTED],
  [8, Status.NOT_CONDUCTED],
  ['In Review', Status.INSTANT_REVIEW],
]);
/**
 * Holds just the statuses that the calendar words differently; the others take their label from
 * `LOOKS`.
 */
const CALENDAR_LABELS = new Map<unknown, TranslationKey>([
  [Status.APPROVED, 'appointmentCard:accepted'],
  [Status.REFERRED, 'appointmentCard:refer'],
]);
/**
 * Reason1 is 0, which a map finds like any other key, so callers need no special case for it.
 */
const NOT_CONDUCTED_REASONS = new Map<unknown, TranslationKey>([
  [notConductedReasonValues.Reason1, 'AppointmentDetails:reason_1'],
  [notConductedReasonValues.Reason2, 'AppointmentDetails:reason_2'],
  [notConductedReasonValues.Reason3, 'AppointmentDetails:reason_3'],
]);
const CALL_OUTCOMES = new Map<unknown, TranslationKey>([
  [changeCallStatusValues.Reason1, 'AppointmentDetails:callStatusReason1'],
  [changeCallStatusValues.Reason2, 'AppointmentDetails:callStatusReason2'],
  [changeCallStatusValues.Reason3, 'AppointmentDetails:callStatusReason3'],
]);

/**
 * 8 becomes 6 and gets the look of NOT_CONDUCTED; 4 has no synonym and is looked up as it is.
 */
const lookOf = (status: unknown) => LOOKS.get(SYNONYMS.get(status) ?? status);
const textOf = (label?: TranslationKey) => (label ? t(label) : '');

export const getAppointmentStatus = (status: unknown) => textOf(lookOf(status)?.[0]);
/**
 * A status without a look still gets a colour, though its label is empty.
 */
export const getAppointmentStatusColor = (status: unknown) => lookOf(status)?.[1] ?? COLORS.PRIMARY;
/**
 * Does not consult `SYNONYMS`: 105 takes 'approved' from `LOOKS`, but 7, 8 and null end at the
 * 'referred' label.
 */
export const getAppointmentStatusForCalendar = (status: unknown) =>
  t(CALENDAR_LABELS.get(status) ?? LOOKS.get(status)?.[0] ?? 'appointmentCard:referred');

export const getNotConductedReasonValues = (value: unknown) => textOf(NOT_CONDUCTED_REASONS.get(value));
export const getChangeCallStatusValues = (value: unknown) => textOf(CALL_OUTCOMES.get(value));
