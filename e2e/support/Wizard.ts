import assert from 'node:assert/strict';
import type { TranslationKey } from '@/foundation/i18n/TranslationKey';
import type { AppointmentDTO, DoctorDTO, DoctorId, PatientProfile } from '@/records';
import type { Account, JourneyTools } from './journey';
import type { Phone } from './Phone';

export const yousef: Account = { phone: '+218910000003', password: 'patient-demo' };
/** The ids of doctors with free slots on every day. Each name says the fee in dollars. */
export const doctors = { for15: 22, for10: 23, free: 24, for5: 27, for20: 30 };

const TOURS = [
  'BookAppointmentOptions',
  'OnlineSpecialities',
  'MentalHealth',
  'AppointmentSelectMode',
  'SelectTime',
  'AppointmentDetails',
  'Checkout',
];
export const toursSeen = Object.fromEntries(TOURS.map((tour) => [`${tour}Overlay`, 'true']));

/** The online booking wizard on a patient's phone, and what the back end holds for that patient. */
export class Wizard {
  constructor(
    protected readonly phone: Phone,
    private readonly api: JourneyTools['api'],
    private readonly patient: Account,
  ) {}

  async open(doctorId: DoctorId) {
    const profile = await this.api<DoctorDTO>(this.patient, 'GET', `/api/doctor/get/${doctorId}`);
    await this.phone.open('BookAppointment', {
      screen: 'BookOnlineAppointment',
      params: { profile },
      initial: false,
    });
    await this.phone.see('SelectModeScreen:modeLine');
  }

  next = () => this.phone.press('AppointmentWizard:next');
  back = () => this.phone.press('registerScreen:back');
  pay = () => this.phone.press('AppointmentWizard:payNow');
  booked = () => this.phone.see('AppointmentsScreen:bookSuccess');

  choices = (checked?: boolean) => this.phone.page.getByRole('radio', { checked }).filter({ visible: true });
  problem = () => this.phone.field(this.phone.t('AppointmentWizardDetails:problemDescription'));
  code = () => this.phone.field(this.phone.t('AppointmentDetails:AddAPromoCode'));

  toggleMode = (mode: 'video' | 'chat') =>
    this.phone.page.getByRole('checkbox', { name: this.phone.t(`doctorFilter:${mode}`) }).click();

  /** Chooses the second quick date. It is never today, whose next slot may begin while a journey runs. */
  chooseQuickDate = () => this.choices().nth(1).click();

  async describe(problem: string) {
    await this.phone.page.getByRole('radio', { name: this.phone.t('AppointmentDetails:Follow Up') }).click();
    await this.problem().fill(problem);
  }

  /** Goes on from the filled-in details. */
  async toCheckout() {
    await this.next();
    await this.phone.press('Wallet:proceedToPayment');
    await this.phone.see('AppointmentsScreen:Total');
  }

  /** Goes from the first step to the checkout. */
  async fillIn(mode: 'video' | 'chat', problem: string) {
    await this.toggleMode(mode);
    await this.next();
    if (mode === 'video') {
      await this.chooseQuickDate();
      await this.next();
      await this.phone.see('doctorProfile:selectTimeMsg');
      await this.next();
    }
    await this.describe(problem);
    await this.toCheckout();
  }

  async applyCode(code: string, answer: TranslationKey) {
    await this.code().fill(code);
    await this.phone.press('doctorFilter:apply');
    await this.phone.see(answer);
  }

  totalIs = (dinars: string) =>
    this.phone.page
      .getByRole('group', { name: this.phone.t('AppointmentsScreen:Total'), exact: true })
      .getByText(`${dinars} ${this.phone.t('Wallet:lyd')}`, { exact: true })
      .waitFor();

  async appointmentsAbout(problem: string) {
    const all = await this.api<AppointmentDTO[]>(this.patient, 'GET', '/api/appointment/patient/view/');
    return all.filter(({ problemDetails }) => problemDetails === problem);
  }

  /** The one appointment with this text; fails when there are none or two. */
  async theAppointment(problem: string) {
    const found = await this.appointmentsAbout(problem);
    assert.equal(found.length, 1);
    return found[0]!;
  }

  async assertBalances(credit: number, promotional: number) {
    const { user } = await this.api<PatientProfile>(this.patient, 'GET', '/api/patient/profile/');
    assert.deepEqual([user.balance, user.promoBalance], [credit, promotional]);
  }
}
