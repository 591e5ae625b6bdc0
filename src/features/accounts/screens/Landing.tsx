import { StyleSheet } from 'react-native';
import { Block } from '@/components/Block';
import { Button } from '@/components/Button';
import { Text } from '@/components/Text';
import { t } from '@/foundation/i18n';
import { COLORS, SIZES } from '@/foundation/theme';
import { AuthHeader } from '../components/AuthHeader';
import { LogoRing } from '../components/LogoRing';

interface LandingProps {
  /** A sign-in is under way. */
  loading: boolean;
  onLogin: () => void;
  onRegister: () => void;
}

export function Landing({ loading, onLogin, onRegister }: LandingProps) {
  const busy = { loading, disabled: loading };
  return (
    <>
      <Block style={styles.hero}>
        <Block style={styles.curve} />
        <Block style={styles.ground}>
          <AuthHeader loading={loading} />
          <Block middle style={styles.greeting}>
            <LogoRing />
            <Text h2 medium ternary center role="heading">
              {t('landingScreen:caringForYou')}
            </Text>
          </Block>
        </Block>
      </Block>
      <Block style={styles.buttons}>
        <Button main secondary {...busy} text={t('loginScreen:login')} onPress={onLogin} />
        <Button main secondary outline {...busy} text={t('loginScreen:register')} onPress={onRegister} />
      </Block>
    </>
  );
}

const CURVE = SIZES.BASE * 3;

const styles = StyleSheet.create({
  hero: { flexGrow: 1, paddingBottom: CURVE, overflow: 'hidden' },
  ground: {
    flexGrow: 1,
    paddingTop: SIZES.BASE / 2,
    paddingHorizontal: SIZES.BASE * 1.5,
    backgroundColor: COLORS.GREY_LIGHT,
  },
  // The lower rim of a disc that is stretched beyond both edges of the page.
  curve: {
    position: 'absolute',
    bottom: 0,
    alignSelf: 'center',
    width: '62%',
    aspectRatio: 1,
    borderRadius: 9999,
    backgroundColor: COLORS.GREY_LIGHT,
    transform: [{ scaleX: 2 }],
  },
  // The greeting is wider than the row above it, or it would take two lines on a small phone.
  greeting: {
    flexGrow: 1,
    justifyContent: 'space-evenly',
    gap: SIZES.BASE * 0.75,
    marginHorizontal: -SIZES.BASE / 2,
  },
  buttons: {
    flexGrow: 1,
    justifyContent: 'center',
    alignSelf: 'center',
    width: '70%',
    gap: SIZES.BASE,
    paddingVertical: SIZES.BASE * 0.75,
  },
});
