/*
 * Lists the ways of adding credit in a dialog and opens the chosen one. chargeMethods turns the
 * stored country code into the rows, and the opens value of a row decides where a press leads: to
 * a form outside the app, to the page for local cards, also outside, or to a screen of the app.
 */
import { StyleSheet } from 'react-native';
import { Dialog } from '@/components/Dialog';
import { DialogTitle } from '@/components/DialogTitle';
import { Icon } from '@/components/Icon';
import { Illustration } from '@/components/Illustration';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { ServiceConfig } from '@/foundation/config/ServiceConfig';
import { t } from '@/foundation/i18n';
import type { Navigation } from '@/foundation/routes';
import { sessionToken } from '@/foundation/storage/sessionToken';
import { COLORS, SIZES } from '@/foundation/theme';
import { useAppSelector } from '@/store/useAppSelector';
import { chargeMethods, localCardPage, type ChargeMethod } from '../rules/chargeMethods';
import { openOutside } from '../rules/openOutside';

interface PaymentTypeModalProps {
  visible: boolean;
  onHide: () => void;
  navigation: Pick<Navigation, 'navigate'>;
}

/** The ways of adding credit that the patient's country has. */
export function PaymentTypeModal({ visible, onHide, navigation }: PaymentTypeModalProps) {
  const country_code = useAppSelector((state) => state.LocalizationReducer.country_code);

  // The request form opens without closing the dialog, so the list is still there when the user
  // comes back. The other ways close it first. Once the two special values are ruled out, opens is
  // a route name that navigate accepts; a new value that is no route needs its own branch above
  // that line.
  async function open({ opens }: ChargeMethod) {
    if (opens === 'requestForm') return openOutside(ServiceConfig.OTHER_PAYMENTS_FORM);
    onHide();
    if (opens !== 'localCardPage') return navigation.navigate(opens);
    // A rejected read counts as having no token. The press handler does not wait for this promise,
    // so without the catch the rejection would go unhandled.
    const token = await sessionToken.get().catch(() => null);
    if (token) openOutside(localCardPage(token));
  }

  // opens is also the key of a row, so it must be unique within the list for one country.
  const title = t('Wallet:chargeWallet');
  return (
    <Dialog
      sheet
      visible={visible}
      label={title}
      backdropColor={COLORS.MODAL_BACKGROUND}
      onDismiss={onHide}
      contentStyle={styles.content}
    >
      <DialogTitle title={title} onClose={onHide} />
      {chargeMethods(country_code).map((method) => (
        <Touchable key={method.opens} role="button" onPress={() => open(method)} style={styles.option}>
          <Illustration name={method.logo} width={70} height={42} />
          <Text h3 left ternary style={styles.label}>
            {t(method.label)}
          </Text>
          <Icon name="chevronEnd" size={20} />
        </Touchable>
      ))}
    </Dialog>
  );
}

const styles = StyleSheet.create({
  content: { gap: SIZES.BASE * 0.75 },
  option: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SIZES.BASE,
    padding: SIZES.BASE * 0.75,
    borderWidth: 1,
    borderRadius: SIZES.CARD_BORDER_RADIUS,
    borderColor: COLORS.BORDER,
  },
  label: { flex: 1 },
});
