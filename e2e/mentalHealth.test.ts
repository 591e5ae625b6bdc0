/*
 * Takes a guest from the booking page to the mental health page, where a chosen topic shows up in
 * the name of the booking button, and on to a self-test, whose link is caught and compared.
 */
import assert from 'node:assert/strict';
import { checkPage } from './support/checkPage';
import { journey } from './support/journey';
import { openedLinks } from './support/openedLinks';

journey('a guest reads about mental health and opens a self-test', async ({ openPhone, language }) => {
  const [speciality, field] =
    language === 'ar' ? ['الصحة النفسية', 'القلق والتوتر'] : ['Mental Health', 'Anxiety and stress'];
  // Marks the tour of the booking options as seen, so the one dialog to close is the tour on the
  // mental health page.
  const phone = await openPhone({ stored: { BookAppointmentOptionsOverlay: 'true' } });
  // Has to be set up before the tap that opens a link.
  const nextLink = await openedLinks(phone);
  await phone.tab('Screen:book').click();
  await phone.text(phone.t('BookAppointment:virtual')).click();
  await phone.text(speciality).click();
  await phone.see('Overlays:mentalHealthQuiz');
  // We need not wait longer: the Escape key ends the tour even while it fades in.
  await phone.page.getByRole('dialog').waitFor();
  await phone.page.keyboard.press('Escape');

  await phone.text(field).click();
  await phone.button(`${phone.t('Screen:book')}, ${field}`).waitFor();
  await checkPage(phone, 'mental-health');

  await phone.press('mentalHealth:takeQuiz');
  await phone.press('mentalHealth:socialAnxiety');
  assert.equal(await nextLink(), 'https://vireta.example/self-tests/social-anxiety');
  await checkPage(phone, 'self-tests');
});
