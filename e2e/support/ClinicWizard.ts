import type { TranslationKey } from '@/foundation/i18n/TranslationKey';
import type { Phone } from './Phone';
import { Wizard } from './Wizard';

const SEARCHES = {
  speciality: 'appointmentFilter:doctorSpeciality',
  doctor: 'doctorProfile:doctorName',
  clinic: 'AppointmentDetails:HospitalOrClinic',
} as const;

/** Goes from the booking tab to one of the three searches for a visit to a clinic. */
export async function searchClinicsBy(phone: Phone, way: keyof typeof SEARCHES) {
  await phone.tab('Screen:book').click();
  await phone.text(phone.t('BookAppointment:clinic')).click();
  await phone.press(SEARCHES[way]);
}

/** Presses a button on the card of this doctor or clinic. */
export const pressButtonOf = (phone: Phone, button: TranslationKey, name: string) =>
  phone.button(`${phone.t(button)}, ${name}`).click();

export interface Relative {
  firstName: string;
  lastName: string;
  phone: string;
  age: string;
  gender: 'male' | 'female';
}

export const mother: Relative = {
  firstName: 'زينب',
  lastName: 'Ben Salem',
  phone: '0912345678',
  age: '67',
  gender: 'female',
};

/** The booking wizard of a visit to a clinic. From the step with the details on, it is the same as the online one. */
export class ClinicWizard extends Wizard {
  /** Opens the wizard from a list of clinic doctors. */
  async start(doctorName: string) {
    await pressButtonOf(this.phone, 'Screen:book', doctorName);
    await this.phone.see('BookAppointment:findAnother');
  }

  private radio = (key: TranslationKey) =>
    this.phone.page.getByRole('radio', { name: this.phone.t(key), exact: true });

  /** `time` as the tile shows it, "10:30". */
  slot = (time: string, clinicName: string) =>
    this.choices().filter({ hasText: time }).filter({ hasText: clinicName });

  /** Goes from a chosen day to the step after the time. */
  async chooseSlot(time: string, clinicName: string) {
    await this.next();
    await this.slot(time, clinicName).click();
    await this.next();
  }

  relativesField = (name: 'firstName' | 'lastName' | 'mobileNumber' | 'age') =>
    this.phone.field(this.phone.t(`settingsScreen:${name}`));

  async bookFor({ firstName, lastName, phone, age, gender }: Relative) {
    await this.radio('AppointmentsScreen:forSomeoneElse').click();
    await this.relativesField('firstName').fill(firstName);
    await this.relativesField('lastName').fill(lastName);
    await this.relativesField('mobileNumber').fill(phone);
    await this.relativesField('age').fill(age);
    await this.radio(`registerDetails:${gender}`).click();
  }

  /** Goes from the step that asks whom the visit is for to the checkout. */
  async finish(problem: string) {
    await this.next();
    await this.describe(problem);
    await this.toCheckout();
  }
}
