import dayjs from 'dayjs';
import { demoAccounts } from '../../../backend/demoAccounts';
import { road } from '../road';

road(
  "a doctor publishes a window with the system's pickers, and finds it in the calendar",
  async ({ openPhone, os }) => {
    const phone = await openPhone({ as: demoAccounts.doctor });
    const { t, sdks } = phone;
    const day = dayjs().add(40, 'day');

    async function pick(label: string, choose: () => void) {
      await phone.button(new RegExp(`^${label}, `)).click();
      choose();
      await (os === 'ios' ? phone.press('Doctors:done') : phone.wait(0));
    }

    await phone.open('Calendar', { screen: 'Calendar' });
    await phone.press('Calendar:addAvailability');
    await pick(t('Availabilities:date'), () => sdks.datePicker.chooseDay(day.format('YYYY-MM-DD')));
    await pick(t('Calendar:startTime'), () => sdks.datePicker.chooseTime('19:30'));
    await pick(t('Calendar:endTime'), () => sdks.datePicker.chooseTime('21:00'));
    await phone.press('healthRecords:save');

    await phone.press('Calendar:dailyView');
    for (let month = dayjs(); month.month() !== day.month(); month = month.add(1, 'month'))
      await phone.press('AppointmentWizard:nextMonth');
    await phone.text(/^07:30 .+ - 09:00 /).click();
    await phone.see('healthRecords:delete');
  },
);
