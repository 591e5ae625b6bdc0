import assert from 'node:assert/strict';
import app from '../../../app.config';
import { demoAccounts } from '../../../backend/demoAccounts';
import { road } from '../road';

const HEAVY_SDKS = [
  '@sendbird/chat',
  '@stripe/stripe-react-native',
  'jssip',
  'pusher-js',
  'react-native-agora',
  'react-native-calendars',
  'react-native-enriched-html',
  'react-native-maps',
  'react-native-view-shot',
  'react-native-webrtc',
];

road('no heavy SDK has run when the landing page shows', async ({ openPhone }) => {
  const phone = await openPhone();
  await phone.see('landingScreen:caringForYou');
  const hasRun = (sdk: string) =>
    [...phone.app.bundle.hasRun].some((path) => path.includes(`node_modules/${sdk}/`));
  assert.deepEqual(HEAVY_SDKS.filter(hasRun), [], 'Load it with import(), at its first use');
});

road('a user of an old version is told to update the app', async ({ openPhone }) => {
  const id = app.android?.package;
  const phone = await openPhone({
    before({ device: { outside } }) {
      outside.set(`https://itunes.apple.com/lookup?bundleId=${id}`, '{"results":[{"version":"99.0"}]}');
      outside.set(
        `https://play.google.com/store/apps/details?id=${id}&hl=en`,
        '<script>[[["99.0"]]]</script>',
      );
    },
  });
  const { title } = await phone.until('an alert', () => phone.sdks.reactNative.alerts[0]);
  assert.equal(title?.trim(), phone.t('UpdateModal:update'));
});

road(
  'a patient sees the "Oops!" page after a crash, whose report lacks the session token',
  async ({ openPhone }) => {
    const phone = await openPhone({ as: demoAccounts.patient });
    // The booking wizard crashes if it is opened without a doctor.
    await phone.open('BookAppointment', { screen: 'BookOnlineAppointment' });
    await phone.see('sentry:oops');
    const { sentry, secureStore } = phone.sdks;
    const report = await phone.until('a report', () =>
      sentry.reports.find((sent) => sent.includes('TypeError')),
    );
    assert.ok(!report.includes(secureStore.stored.get('authenticationToken')!));

    await phone.press('sentry:restart');
    await phone.tab('Screen:home').waitFor();
  },
  { causes: [/TypeError/] },
);
