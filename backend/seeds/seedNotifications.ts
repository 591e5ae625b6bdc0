/*
 * Fills the notification lists of one demo patient and one demo doctor in place. Short tables pair
 * an appointment with a function that words its news; seeding looks up the appointment and applies
 * the function to it. Announcements, which belong to no appointment, follow. The people and
 * appointments must be in the state already.
 */
import { news, type News } from '../model/appointmentNews';
import { newId, type Appointment, type CommonState, type Notification, type Person } from '../model/State';
import { DAY, HOUR, MINUTE } from '../model/time';
import { byId } from './byId';
import { OMAR } from './doctorTable';
import { AMAL } from './seedPatients';

/**
 * The age is in milliseconds before the start. The last element names the party whose account
 * becomes the sender; where it is left out, the sender is null.
 */
type Row = [
  appointmentId: number,
  news: (appointment: Appointment) => News,
  ago: number,
  status: 'unread' | 'read',
  from?: 'patient' | 'doctor',
];
type Announcement = Required<Pick<Notification, 'message' | 'system'>>;

/**
 * The rows are not sorted by time: ids rise from row to row, while the ages run 40 minutes, 15
 * minutes, 4 days.
 */
const OF_AMAL: Row[] = [
  [1004, news.approved, 40 * MINUTE, 'unread', 'doctor'],
  [1001, news.startsSoon, 15 * MINUTE, 'unread'],
  [1011, news.diagnosisChanged, 4 * DAY, 'unread', 'doctor'],
  [1010, news.conducted, 23 * HOUR, 'read', 'doctor'],
  [1012, news.refunded, 3 * DAY, 'read'],
];

const OF_OMAR: Row[] = [
  [1005, news.booked, HOUR, 'unread', 'patient'],
  [1030, news.booked, HOUR, 'unread', 'patient'],
  [1034, news.cancelled, 30 * MINUTE, 'unread', 'patient'],
  [1010, news.doctorPaid, 23 * HOUR, 'read'],
];

const WELCOME: Announcement = {
  system: { title: { en: 'Welcome to Vireta', ar: 'مرحبًا بك في فيريتا' }, pageName: 'Wallet' },
  message: { en: 'Top up your wallet to book your first visit.', ar: 'اشحن محفظتك لتحجز موعدك الأول.' },
};
const WINTER: Announcement = {
  system: {
    title: { en: 'Stay healthy in winter', ar: 'حافظ على صحتك في الشتاء' },
    pageLink: 'https://vireta.example/winter',
    picturePath: '/art/clinic.svg',
  },
  message: { en: 'Five habits that keep colds away.', ar: 'خمس عادات تقيك نزلات البرد.' },
};
const HOURS: Announcement = {
  system: { title: { en: 'Publish your hours', ar: 'انشر أوقات عملك' }, pageName: 'Calendar' },
  message: {
    en: 'Patients can book only the hours in your calendar.',
    ar: 'لا يحجز المرضى إلا الأوقات الموجودة في تقويمك.',
  },
};

export function seedNotifications(state: CommonState) {
  function give({ account }: Person, rows: Row[], announcements: Announcement[]) {
    for (const [appointmentId, told, ago, status, from] of rows) {
      const appointment = byId(state.appointments, appointmentId);
      // The news is spread first, so the fields below win if it has any of the same name.
      account.notifications.push({
        ...told(appointment),
        id: newId(state),
        appointmentId,
        senderId: from ? appointment[from].account.id : null,
        seen: status === 'read',
        createdAt: state.startedAt - ago,
      });
    }
    // The first announcement is dated nine days back and the second eight, so Amal's welcome is
    // older than her winter advice. A tenth would be dated at the start itself.
    for (const [index, announcement] of announcements.entries()) {
      account.notifications.push({
        ...announcement,
        id: newId(state),
        subType: null,
        appointmentId: null,
        senderId: null,
        seen: true,
        createdAt: state.startedAt - (9 - index) * DAY,
      });
    }
  }
  give(byId(state.patients, AMAL), OF_AMAL, [WELCOME, WINTER]);
  give(byId(state.doctors, OMAR), OF_OMAR, [HOURS]);
}
