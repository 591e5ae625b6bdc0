/*
 * Covers the app with an offline page whose button checks the connection again. The parent owns
 * the visibility: a successful check only calls `setNoNetwork(false)`, and the page goes once the
 * parent passes `visible` as false. A failed check leaves the page up and adds an alert, so that
 * the press has a visible answer.
 */
import { StyleSheet } from 'react-native';
import { t } from '@/foundation/i18n';
import { COLORS, SIZES } from '@/foundation/theme';
import { alert } from '@/platform/alert';
import { Modal } from '@/platform/modal';
import { network } from '@/platform/network';
import { VectorMarkup } from '@/platform/vector';
import { Block } from '../Block';
import { Icon } from '../Icon';
import { Text } from '../Text';
import { Touchable } from '../Touchable';
import { noInternetPicture } from './noInternetPicture';

interface NoNetworkModalProps {
  visible: boolean;
  /**
   * Called here only with false. Showing the page is left to the parent.
   */
  setNoNetwork: (noNetwork: boolean) => void;
}

/** Lies over the app while the device is offline. What was typed beneath it stays. */
export function NoNetworkModal({ visible, setNoNetwork }: NoNetworkModalProps) {
  async function refresh() {
    // The `await` matters, since a pending promise counts as true and would take the page away
    // even while offline. The early return keeps the alert for the offline answer.
    if (await network.isOnline()) return setNoNetwork(false);
    alert(t('Generic:noConnectionTitle'), t('Generic:noInternetMsg'), [{ text: t('AppointmentDetails:ok') }]);
  }

  return (
    <Modal visible={visible} animationType="fade" aria-label={t('Generic:noInternet')}>
      <Block flex middle style={styles.page}>
        <VectorMarkup markup={noInternetPicture} width={240} height={200} />
        <Text h2 bold ternary center role="heading">
          {t('Generic:noInternet')}
        </Text>
        <Text h4 center>
          {t('Generic:noInternetMsg')}
        </Text>
        <Touchable role="button" onPress={refresh} style={styles.refresh}>
          <Icon name="refresh" size={20} color={COLORS.LINK} />
          <Text h3 bold color={COLORS.LINK}>
            {t('Generic:refresh')}
          </Text>
        </Touchable>
      </Block>
    </Modal>
  );
}

const styles = StyleSheet.create({
  page: { gap: SIZES.BASE / 2, padding: SIZES.BASE * 2, backgroundColor: COLORS.WHITE },
  refresh: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SIZES.BASE / 2,
    minHeight: SIZES.TOUCH_TARGET,
    paddingHorizontal: SIZES.BASE,
  },
});
