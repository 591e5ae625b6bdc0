/*
 * Turns the numeric payment codes of the server into texts and colours. Tables map a code to an
 * English and Arabic pair, to a function that gives the text, or to a colour; the getters at the
 * end look the code up with entryOf and choose the language with shown. An absent or unknown code
 * ends in a fallback: the apology, the muted colour or an empty text, depending on the getter. The
 * codes themselves are exported from here as well.
 */
import { t, Translator } from '@/foundation/i18n';
import { COLORS } from '@/foundation/theme';
import type { AppointmentPaymentStatus, PaymentMethod, PaymentStatus, TransactionType } from '@/records';
import * as codes from '../state/paymentCodes';

export * from '../state/paymentCodes';

/**
 * The order matters: shown takes the first text for left-to-right and the second for
 * right-to-left.
 */
type Label = [english: string, arabic: string];
/** A code as a server may send it. */
type Sent = number | null | undefined;

/**
 * Stands in for an unknown transaction type or appointment status. Unknown methods and payment
 * statuses give an empty text instead.
 */
const UNKNOWN: Label = [
  'We are sorry! Something went wrong',
  'توجد بعض المشاكل أثناء العمل على طلبك، نرجو إعادة المحاولة لاحقا!',
];
const PROMO: Label = ['(Promo)', '(ترويجي)'];

/** Four payment statuses that are also types of a transaction. */
const SETTLEMENTS = {
  [codes.REFUND_TO_PATIENT_BY_ADMIN]: ['Refund to patient By Admin', 'إرجاع القيمة للعميل من قبل الأدمن'],
  [codes.PATIENT_PARTIALLY_REFUNDED]: ['Patient Partially Refunded', 'تم إعادة جزء من القيمة للمستخدم'],
  [codes.PATIENT_PAID_FOR_CHAT_EXTENSION]: ['Chat Extension Paid', 'القيمة المدفوعة من تمديد المحادثة'],
  [codes.PATIENT_REFUNDED_AFTER_CHAT_EXTENSION]: [
    'Chat Extension Refund',
    'القيمة المردودة إلى المستخدم من تمديد المحادثة',
  ],
} satisfies Record<number, Label>;

/** Types that can move real or promotional credit. Their label says so if it is promotional. */
const OF_EITHER_BALANCE = {
  [codes.REFUND]: ['Refund', 'إرجاع القيمة'],
  [codes.APPOINTMENT_PAYMENT]: ['Appointment Payment', 'دفع قيمة الاستشارة'],
  [codes.APPOINTMENT_BOOKING_COMMISSION]: [
    'Clinic Appointment Booking Commission Payment',
    'دفع قيمة حجز الموعد في المصحة',
  ],
  [codes.PATIENT_WALLET_DEDUCTION]: ['Wallet Deduction', 'خصم من المحفظة'],
  [codes.WALLET_DEDUCTION]: ['Wallet Deduction', 'خصم من المحفظة'],
  [codes.CHAT_EXTENSION_PAYMENT]: ['Chat Extension', 'تمديد المحادثة'],
} satisfies Record<number, Label>;

/**
 * The Record type demands a label for each TransactionType, so a type added there does not compile
 * until it has one here. A type that is to carry the promotional suffix belongs in
 * OF_EITHER_BALANCE, not in the list below the spreads.
 */
const TRANSACTION_TYPES: Record<TransactionType, Label> = {
  ...SETTLEMENTS,
  ...OF_EITHER_BALANCE,
  [codes.MIZA_TOP_UP]: ['Miza Topup Request', 'طلب تعبئة ميزة'],
  [codes.ICASH_TOP_UP]: ['iCash Topup Request', 'طلب تعبئة iCash'],
  [codes.SADAD_TOP_UP]: ['Sadad Topup Request', 'طلب تعبئة سداد'],
  [codes.PAYMENT_BOOTH_TOP_UP]: ['Top Up', 'Top Up'],
  [codes.LOCAL_CARD_TOP_UP]: ['Local card Top up', 'طلب إيداع عن طريق البطاقة المحلية'],
  [codes.STRIPE_TOP_UP]: ['Stripe Top up', 'تعبئة'],
  [codes.PROMOTIONAL_MONEY]: ['Promotional Money Deposit', 'إيداع المال الترويجي'],
  [codes.PROMOTIONAL_MONEY_CHANGE]: ['Promotional Money Updated', 'الرصيد الترويجي بعد التحديث'],
  [codes.PROMOTIONAL_CODE_TOP_UP]: ['Top up (Promo)', 'أضف (الرصيد الترويجي)'],
  [codes.PATIENT_NO_SHOW]: ['Patient Did Not Show', 'المريض لم يحضر للموعد'],
  [codes.APPOINTMENT_FEE]: ['Appointment Fee', 'قيمة الاستشارة'],
  [codes.DOCTOR_REFUND]: ['Refund', 'إرجاع القيمة'],
  [codes.APPOINTMENT_PENALTY]: ['Penalty Share', 'قيمة الخصم'],
  [codes.CHAT_EXTENSION_FEE]: ['Chat Extension', 'تمديد المحادثة'],
  [codes.WITHDRAW]: ['Doctor Withdraw Request Approved', 'الموافقة على طلب سحب الطبيب'],
  [codes.DOCTOR_WALLET_DEDUCTION]: ['Wallet Deduction', 'خصم المحفظة'],
};

/**
 * REFUND_TO_PATIENT_BY_ADMIN arrives with SETTLEMENTS and is then replaced by the last entry, so
 * as an appointment status it is worded differently than as a transaction. The spread has to stay
 * first: at the end it would bring the transaction's wording back.
 */
const APPOINTMENT_STATUSES: Record<AppointmentPaymentStatus, Label> = {
  ...SETTLEMENTS,
  [codes.PATIENT_PENDING]: ['Pending', 'قيد الانتظار'],
  [codes.PATIENT_PAID]: ['Paid', 'تم الدفع'],
  [codes.PATIENT_REFUNDED]: ['Refunded', 'تم استرداد القيمة'],
  [codes.FINALIZED]: ['Finalized', 'تم الإنهاء'],
  [codes.PATIENT_NOT_PAID]: ['Not Paid', 'لم يتم الدفع'],
  [codes.REFUND_TO_DOCTOR_BY_ADMIN]: ['Refund to Doctor By Admin', 'إرجاع القيمة للطبيب من قبل الأدمن'],
  [codes.REFUND_TO_PATIENT_BY_ADMIN]: ['Refund to Patient By Admin', 'رجاع القيمة للعميل من قبل الأدمن'],
};

/**
 * Not every status has a colour here. The rest, such as REFUND_TO_DOCTOR_BY_ADMIN and those in
 * SETTLEMENTS, get the muted one from the getter.
 */
const APPOINTMENT_STATUS_COLORS = {
  [codes.PATIENT_PENDING]: COLORS.PENDING,
  [codes.PATIENT_PAID]: COLORS.FEEDBACK_POSITIVE,
  [codes.PATIENT_REFUNDED]: COLORS.TERNARY,
  [codes.FINALIZED]: COLORS.FEEDBACK_POSITIVE,
  [codes.PATIENT_NOT_PAID]: COLORS.RED,
};

/**
 * The values are functions, so a text is chosen when it is asked for and not when the module
 * loads. Calling shown right here would also throw, because that constant is defined further down.
 */
const METHODS: Record<PaymentMethod | typeof codes.PROMOTIONAL_CODE_TOP_UP, () => string> = {
  [codes.PAYMENT_METHOD.MIZA]: () => shown(['Miza', 'ميزة']),
  [codes.PAYMENT_METHOD.VIRETA]: () => shown(['Vireta', 'فيريتا']),
  [codes.PAYMENT_METHOD.ICASH]: () => shown(['iCash', 'أي كاش']),
  [codes.PAYMENT_METHOD.SADAD]: () => t('Wallet:sadad'),
  [codes.PAYMENT_METHOD.TADAWUL]: () => t('Wallet:tadawul'),
  [codes.PAYMENT_METHOD.OTHER_PAYMENT]: () => t('Wallet:otherPayments'),
  [codes.PAYMENT_METHOD.STRIPE]: () => t('Wallet:creditCard'),
  // This is a type of transaction, but the server also sends it as a method.
  [codes.PROMOTIONAL_CODE_TOP_UP]: () => 'Top Up',
};

const STATUSES: Record<PaymentStatus, Label> = {
  [codes.PAYMENT_STATUS.FAILED]: ['Failed', 'فشل'],
  [codes.PAYMENT_STATUS.SUCCESS]: ['Success', 'نجاح'],
};

/**
 * Chooses at each call, so the tables can hold both languages and need not be built again for
 * another one.
 */
const shown = ([ltr, rtl]: Label) => Translator.select({ ltr, rtl });
/**
 * A null or undefined code becomes the key NaN, which no table has, so the result is undefined and
 * the caller's fallback applies. The code 0 passes through ?? unchanged and finds its own entry,
 * 'Pending' among the appointment statuses, for example.
 */
const entryOf = <Entry>(table: Partial<Record<number, Entry>>, code: Sent) => table[code ?? NaN];

/**
 * Adds the suffix if the transaction is promotional and its type can move either credit. Type 100
 * with promo gives 'Refund (Promo)', while 420 with promo stays 'Refund'. An unknown type is in
 * neither table, so the apology never gets a suffix. A promo of null counts as false.
 */
export function getTransactionTypeStatus(transactionType: Sent, promo?: boolean | null) {
  const label = shown(entryOf(TRANSACTION_TYPES, transactionType) ?? UNKNOWN);
  return promo && entryOf(OF_EITHER_BALANCE, transactionType) ? `${label} ${shown(PROMO)}` : label;
}

export const getAppointmentPaymentStatus = (paymentStatus: Sent) =>
  shown(entryOf(APPOINTMENT_STATUSES, paymentStatus) ?? UNKNOWN);

export const getAppointmentPaymentStatusColor = (paymentStatus: Sent): string =>
  entryOf(APPOINTMENT_STATUS_COLORS, paymentStatus) ?? COLORS.MUTED;

/**
 * The entry is a function, so it is called if found; otherwise the result is an empty text.
 */
export const getPaymentMethodStatus = (paymentMethod: Sent) => entryOf(METHODS, paymentMethod)?.() ?? '';

/**
 * The fallback is a pair of empty texts, so that it can go through shown like any other label.
 */
export const getPaymentStatus = (status: Sent) => shown(entryOf(STATUSES, status) ?? ['', '']);
