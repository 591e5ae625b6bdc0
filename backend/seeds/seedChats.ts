/*
 * Builds the chat channels of the demo from scripted lines and links them to the appointments.
 * Each conversation names an appointment, from which the patient and doctor are taken; its lines
 * become messages spread evenly over a span of time, with files stored on the way. It also changes
 * the state it is given: appointments receive their channel's address, and those with a paid
 * extension receive the waiting payment. The appointments must therefore exist before this runs.
 */
import type { AppointmentId } from '@/records';
import { hasChat, Payment } from '../model/appointments';
import type { Channel, Chats, Message } from '../model/chats';
import { totalOf } from '../model/money';
import { fullName } from '../model/people';
import type { CommonState } from '../model/State';
import { DAY, MINUTE } from '../model/time';
import { byId } from './byId';
import type { SeedOptions } from './seedState';
import { storeSample } from './storeSample';

/** "P" marks a message from the patient, "D" one from the doctor. The name of a file stands for that file. */
type Line = `${'P' | 'D'} ${string}`;

/**
 * Each reading becomes a line from the patient and an answer from the doctor, so these 15 add 30
 * messages.
 */
const PULSES = [88, 92, 84, 96, 81, 86, 90, 79, 83, 85, 78, 82, 80, 77, 76];

const AMAL_AND_OMAR: Line[] = [
  'P Good morning, doctor. My heart races when I climb the stairs.',
  'D Good morning, Amal. Since when?',
  'P For about two weeks.',
  'D Any pain in the chest, or dizziness?',
  'P No pain. A little dizzy, once.',
  'D Please take your pulse at rest a few times a day, and write it here.',
  ...PULSES.flatMap((pulse, n): Line[] => [`P Reading ${n + 1}: ${pulse}`, `D Noted: ${pulse}.`]),
  'P هل أستمر في شرب القهوة؟',
  'D فنجان واحد في اليوم يكفي حاليًا.',
  'P chest-x-ray.png',
  'D The picture looks fine.',
  'D advice.pdf',
  'P Thank you, I have read it.',
  'P Should I bring anything to our call?',
  'D Only the list of your medicines.',
  'D See you in the call.',
];

/**
 * `ago` is the age of the last line and `span` the time from the first line to the last. `unread`
 * counts the latest messages of the other side that each reader has not yet seen.
 */
const CONVERSATIONS: [
  appointment: AppointmentId,
  ago: number,
  span: number,
  lines: Line[],
  unread?: number,
][] = [
  [1001, 3 * MINUTE, 3 * DAY, AMAL_AND_OMAR, 2],
  [
    1007,
    60 * MINUTE,
    40 * MINUTE,
    ['P عندي طفح جلدي على اليدين.', 'D منذ متى بدأ؟', 'P منذ أربعة أيام.', 'D هل استخدمتِ صابونًا جديدًا؟'],
  ],
  [1009, 60 * MINUTE, 0, []],
  [
    1011,
    4 * DAY,
    DAY / 2,
    ['D How did you sleep?', 'P Better, about six hours.', 'D Good. Keep to the same bedtime.'],
  ],
  [1031, 3 * DAY, DAY / 2, ['P ضغطي اليوم 140/90.', 'D استمر على الدواء وقلّل الملح.', 'P شكرًا يا دكتور.']],
  [1032, 6 * DAY, DAY / 2, ['P May I go swimming again?', 'D Yes, gently at first.', 'P Thank you!']],
  [1033, 6 * DAY, DAY / 2, ['D How was your week?', 'P Calmer than the last.', 'D I am glad to hear it.']],
];

/** The address of the seeded chat channel that is named after this appointment. */
export const seededChannelUrl = (appointmentId: AppointmentId) => `channel-${appointmentId}`;

/** Conversations of several patients with their doctors. Each pair's accepted appointments get the chat's address. */
export function seedChats(state: CommonState, { extraMessages = 0 }: SeedOptions): Chats {
  // Counted across all channels, so that no two messages share an id.
  let lastId = 0;

  const channels = CONVERSATIONS.map(([appointmentId, ago, span, lines, unread = 0], place): Channel => {
    const { patient, doctor } = byId(state.appointments, appointmentId);
    // For appointment 1001 this is 3 days and 3 minutes before the start of the server.
    const first = state.startedAt - ago - span;
    function message(line: Line, createdAt: number): Message {
      // Drops the letter of the sender and the space after it.
      const text = line.slice(2);
      // A line that ends in .png or .pdf is stored as a sample file, and its message then carries
      // the file with an empty text.
      const id = /\.(png|pdf)$/.test(text) && storeSample(state.files, text);
      const file = id ? { id, name: text, contentType: state.files.get(id)!.contentType } : null;
      return {
        id: ++lastId,
        sender: line[0] === 'P' ? patient : doctor,
        createdAt,
        text: file ? '' : text,
        file,
      };
    }
    // Only the first conversation grows, which makes it the one for trying out long histories.
    const extra = place === 0 ? extraMessages : 0;
    // Messages are made oldest first, so ids and times rise together. Three extras fall 3, 2 and 1
    // minutes before the first line. Three lines over half a day fall at 0, 6 and 12 hours.
    // Because of the division, a conversation needs either no lines or at least two.
    const messages = [
      ...Array.from({ length: extra }, (_, n) =>
        message(`${n % 2 ? 'D' : 'P'} Old message ${n + 1}`, first - (extra - n) * MINUTE),
      ),
      ...lines.map((line, n) => message(line, Math.round(first + (span * n) / (lines.length - 1)))),
    ];
    // Marks the time up to which each side has read the other's messages. With `unread` 2,
    // `at(-3)` picks the third from last, leaving two after it. If there are too few messages, as
    // in the empty chat of 1009, the mark is 0.
    const readUntil = [patient, doctor].map((reader) => [
      reader.account.id,
      messages.filter(({ sender }) => sender !== reader).at(-1 - unread)?.createdAt ?? 0,
    ]);

    const url = seededChannelUrl(appointmentId);
    // People are compared as objects, which works because `byId` hands out the ones that the
    // appointments hold. Each pair may have only one conversation, or the later address would
    // replace the earlier.
    for (const shared of state.appointments)
      if (shared.patient === patient && shared.doctor === doctor && hasChat(shared))
        shared.chatChannelUrl = url;
    return {
      url,
      name: `${fullName(patient, 'en')} - ${fullName(doctor, 'en')}`,
      patient,
      doctor,
      metadata: {
        patientUserId: String(patient.account.id),
        doctorUserId: String(doctor.account.id),
        patientId: String(patient.id),
        doctorId: String(doctor.id),
        appointmentId: String(appointmentId),
      },
      createdAt: first,
      messages,
      readUntil: Object.fromEntries(readUntil),
      announced: new Set(),
    };
  });

  // Records the whole price as paid from the real balance and none from the promotional one.
  for (const appointment of state.appointments)
    if (appointment.paymentStatus === Payment.EXTENSION_PAID)
      appointment.waitingExtension = { fromReal: totalOf(appointment.price), fromPromo: 0 };

  return { channels, profiles: new Map(), listeners: new Set(), ofEncounters: new Map() };
}
