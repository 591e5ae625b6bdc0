/*
 * Opens the gallery page on a simulated phone and works its shared controls as a user would,
 * finding them by role, label or translated text. Every journey passes the same query and opens
 * its own phone, so none relies on what another did. Together they check values and accessibility
 * states, how far presses reach around small controls, the width of each sample, and the switch to
 * Arabic.
 */
import assert from 'node:assert/strict';
import { journey } from './support/journey';
import { pickDay } from './support/pickDay';

const query = '&components';

journey("a user can fill in the gallery's shared controls", async ({ openPhone }) => {
  const phone = await openPhone({ query });
  const { page, t } = phone;

  const password = page.getByLabel(t('settingsScreen:password'), { exact: true });
  await password.fill('secret');
  assert.equal(await password.getAttribute('type'), 'password');
  await phone.press('Generic:showPassword');
  // The button takes its new name once the password is shown. This wait has to come first, because
  // getAttribute reads the type at once.
  await phone.button(t('Generic:hidePassword')).waitFor();
  assert.notEqual(await password.getAttribute('type'), 'password');

  await phone.press('settingsScreen:dateOfBirth');
  await pickDay(phone, '07-03-1990');
  await phone.screenshot('components-date');
  await phone.press('Doctors:done');
  await phone.button(`${t('settingsScreen:dateOfBirth')}, 07-03-1990`).waitFor();
  await page.getByTestId('dateTimePicker').waitFor({ state: 'detached' });

  await page.getByRole('radio', { name: t('registerDetails:male'), exact: true }).check();
  assert.equal(await page.getByRole('radio', { name: t('registerDetails:female') }).isChecked(), false);

  await phone.button(`${t('settingsScreen:bloodGroup')}, ${t('Generic:select')}`).click();
  await phone.screenshot('components-picker');
  // A locator is looked up anew at each use, so this one finds the blood group picker here and the
  // help dialog further down.
  const panel = page.getByRole('dialog');
  await panel.getByRole('textbox').fill('ab');
  // Typing "ab" in lower case must keep AB- and drop O+. Waiting for O+ to go means the filter has
  // run before the screenshot is taken.
  await phone.button('O+').waitFor({ state: 'hidden' });
  await phone.screenshot('components-picker-search');
  await phone.button('AB-').click();
  await phone.button(`${t('settingsScreen:bloodGroup')}, AB-`).waitFor();

  // A list longer than the screen scrolls inside its panel.
  await phone.button(`${t('doctorFilter:price')}, 45`).click();
  await phone.screenshot('components-picker-long');
  await phone.button('200').click();
  await phone.button(`${t('doctorFilter:price')}, 200`).waitFor();

  await phone.press('Generic:needHelp');
  await panel.getByRole('button', { name: t('notificationsScr:close') }).click();
  await panel.waitFor({ state: 'detached' });
});

journey(
  'small controls take presses around them too, and the space bar chooses like a press',
  async ({ openPhone }) => {
    const phone = await openPhone({ query });
    const { page, t } = phone;

    const low = ['settingsScreen:cancel', 'doctorFilter:filterBy', 'Generic:needHelp'] as const;
    // all() does not wait for elements. Without this line the loops could run over a page that is
    // still empty and pass with nothing tested.
    await phone.button(t('Generic:needHelp')).waitFor();
    for (const key of low) {
      for (const button of await page.getByRole('button', { name: t(key), exact: true }).all()) {
        const reach = await button.evaluate((element) => {
          element.scrollIntoView({ block: 'center' });
          const { x, y, width } = element.getBoundingClientRect();
          // Probes 120 rows at the middle of the width, from 30 above the top edge to 89 below it.
          // A button 30 high that also takes presses 7 above and 7 below counts 44 rows and just
          // passes. The rectangle is relative to the viewport, so it must be read after the
          // scroll.
          const rows = Array.from({ length: 120 }, (_, row) => y - 30 + row);
          return rows.filter((row) =>
            element.contains(element.ownerDocument.elementFromPoint(x + width / 2, row)),
          ).length;
        });
        assert.ok(reach >= 44, `"${t(key)}" takes presses over ${reach} points`);
      }
    }

    const tab = phone.tab('tabs:history');
    await tab.press('Space');
    assert.equal(await tab.getAttribute('aria-selected'), 'true');
    const box = page.getByRole('checkbox', { name: t('healthRecords:onGoing') });
    await box.press('Space');
    // The sample has to start ticked, as only then does false show that the space bar toggled it.
    assert.equal(await box.isChecked(), false);
  },
  { languages: ['en'] },
);

journey('every sample in the gallery fits on a narrow phone', async ({ openPhone }) => {
  for (const width of [390, 320]) {
    const phone = await openPhone({ query, width });
    await phone.button(phone.t('settingsScreen:changeLanguage')).waitFor();

    for (const [index, section] of (await phone.page.getByRole('region').all()).entries()) {
      // The spill is how far the content is wider than its section: 336 in a section of 320 gives
      // 16, which still passes.
      const { name, spill } = await section.evaluate((element) => {
        element.scrollIntoView();
        return { name: element.ariaLabel, spill: element.scrollWidth - element.clientWidth };
      });
      await phone.screenshot(`components-${width}-${index}`);
      // A sample may reach into the page's margin, as a header does, but not past it.
      assert.ok(spill <= 16, `${name} is ${spill} too wide at ${width}`);
    }
  }
});

journey(
  'the gallery switches to the other language',
  async ({ openPhone }) => {
    const phone = await openPhone({ query });
    await phone.press('settingsScreen:changeLanguage');
    // The button is found by its English text, so the helper's language changes only after the
    // press. From here on keys are looked up in Arabic.
    phone.language = 'ar';
    await phone.page.locator('html[dir=rtl]').waitFor();
    await phone.see('healthRecords:onGoing');
  },
  { languages: ['en'] },
);
