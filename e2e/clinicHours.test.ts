import { demoAccounts } from '../backend/demoAccounts';
import { CalendarPages, nowInLibya } from './support/CalendarPages';
import { ClinicWizard, mother, pressButtonOf, searchClinicsBy } from './support/ClinicWizard';
import { doctorCard } from './support/doctorSearch';
import { journey } from './support/journey';
import { pressDay } from './support/pressDay';
import { toursSeen } from './support/Wizard';

const NAMES = {
  en: { omar: 'Omar El Fitouri', speciality: 'Cardiology', rimal: 'Rimal Clinic' },
  ar: { omar: 'عمر الفيتوري', speciality: 'طب القلب', rimal: 'مصحة الرمال' },
};

journey(
  'a doctor publishes weekly hours at a clinic, and a patient finds and books one',
  async ({ openPhone, api, language }) => {
    const { omar, speciality, rimal } = NAMES[language];
    const firstDay = nowInLibya().add(3, 'day');
    const weekAfter = firstDay.add(7, 'day');

    // Rimal Clinic has invited the doctor, and he has no hours there yet.
    const doctor = await openPhone({ as: demoAccounts.doctor });
    const calendar = new CalendarPages(doctor);
    await doctor.open('MyClinic', { screen: 'ViewMyClinic' });
    await doctor.text(rimal).click();
    await pressButtonOf(doctor, 'Appoinments:join', rimal);
    await doctor.gone('myClinic:pendingDoctor');

    await calendar.open();
    await doctor.press('Calendar:addAvailability');
    await calendar.chooseDay(firstDay);
    await calendar.choose('Calendar:recurrence', doctor.t('Calendar:weekly'));
    await calendar.choose('Calendar:fee', '50');
    await calendar.choose('Calendar:clinic', rimal);
    await doctor.press('healthRecords:save');
    await doctor.see('Calendar:dailyView');

    const patient = await openPhone({ as: demoAccounts.patient, stored: toursSeen });
    const searches = {
      speciality: () => patient.text(speciality).click(),
      doctor: () => patient.page.getByRole('textbox').filter({ visible: true }).fill(omar),
      clinic: () => pressButtonOf(patient, 'AppointmentsScreen:ViewDoctors', rimal),
    };
    for (const way of ['speciality', 'doctor', 'clinic'] as const) {
      await searchClinicsBy(patient, way);
      await searches[way]();
      // A list that was opened from the clinic's own card does not repeat the clinic's name.
      const card = doctorCard(patient, omar);
      await (way === 'clinic' ? card : card.getByText(rimal).first()).waitFor();
    }

    const wizard = new ClinicWizard(patient, api, demoAccounts.patient);
    await wizard.start(omar);
    await patient.press('BookAppointment:findAnother');
    await pressDay(patient, weekAfter, 'AppointmentWizard:hasFreeTimes');
    await wizard.chooseSlot('9:30', rimal);
    await wizard.bookFor(mother);
    await wizard.finish('Her heart');
    await wizard.pay();
    await wizard.booked();

    await doctor.press('notificationsScr:close');
    await doctor.press('Generic:goBack');
    await doctor.press('Calendar:calendar');
    await pressDay(doctor, weekAfter, 'appointmentCard:pending');
    await calendar.entry('appointmentCard:pending', '09:30').click();
    await doctor.press('Calendar:view');
    await doctor.text('Her heart').waitFor();
  },
);
