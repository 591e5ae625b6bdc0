import assert from 'node:assert/strict';
import type { TranslationKey } from '@/foundation/i18n/TranslationKey';
import type { PatientProfile, WalletTransaction } from '@/records';
import type { Account, JourneyTools } from './journey';
import type { Phone } from './Phone';

/** The wallet and its top-ups on a patient's phone, and what the back end holds for that patient. */
export class WalletPage {
  constructor(
    private readonly phone: Phone,
    private readonly api: JourneyTools['api'],
    private readonly patient: Account,
  ) {}

  async open() {
    await this.phone.tab('Screen:more').click();
    await this.phone.text(this.phone.t('Menu:wallet')).click();
    await this.phone.see('Wallet:myBalance');
  }

  /** Opens the page of one kind of top-up, from the wallet or from a checkout. */
  async addCreditBy(method: 'iCash' | 'sadad' | 'creditCard') {
    await this.phone.press('Wallet:addCredit');
    await this.phone.press(`Wallet:${method}`);
    await this.phone.gone('Wallet:chargeWallet');
  }

  field = (label: TranslationKey) => this.phone.field(this.phone.t(label));
  topUp = () => this.phone.press('Wallet:topUp');
  chip = (name: string) =>
    this.phone.page.getByRole('radio', { name, exact: true }).filter({ visible: true });

  async typeCard(number = '4242 4242 4242 4242') {
    await this.field('Wallet:cardNumber').fill(number);
    await this.field('Wallet:expiryDate').fill('12/99');
    await this.phone.field('CVC').fill('123');
  }

  dinars = (amount: string) => `${amount} ${this.phone.t('Wallet:lyd')}`;

  shows = (label: TranslationKey, amount: string) =>
    this.phone.page
      .getByRole('group', { name: this.phone.t(label), exact: true })
      .getByText(amount, { exact: true })
      .filter({ visible: true })
      .waitFor();

  /** Asks the server for both balances. The wallet's history must add up to them too. */
  async assertBalances(balance: number, promoBalance: number) {
    const { user } = await this.api<PatientProfile>(this.patient, 'GET', '/api/patient/profile/');
    const history = await this.api<WalletTransaction[]>(this.patient, 'GET', '/api/payment/patient/history');
    const sumOf = (promo: boolean) =>
      history
        .filter((entry) => entry.promo === promo)
        .reduce(
          (sum, { transactionType, amount }) =>
            sum + Math.round(amount! * (transactionType < 200 ? 100 : -100)),
          0,
        ) / 100;
    assert.deepEqual([user.balance, user.promoBalance], [balance, promoBalance]);
    assert.deepEqual([sumOf(false), sumOf(true)], [balance, promoBalance]);
  }
}
