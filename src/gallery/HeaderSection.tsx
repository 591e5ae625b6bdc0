/*
 * Stacks headers with different buttons, colours and titles, and one `NavBar`, for comparison. The
 * negative side margin makes the block wider than its section by `SIZES.BASE` on each side.
 */
import { Block } from '@/components/Block';
import { Header } from '@/components/Header';
import { Icon } from '@/components/Icon';
import { NavBar } from '@/components/NavBar';
import { t } from '@/foundation/i18n';
import { COLORS, SIZES } from '@/foundation/theme';
import { Section } from './Section';

/**
 * Both methods do nothing, so a press on a header's button cannot lead away from the gallery
 * through them.
 */
const navigation = { goBack() {}, navigate() {} };

export function HeaderSection() {
  // Shared by the two headers on the primary colour, where `white` goes with the dark ground.
  const blue = { navigation, white: true, bgColor: COLORS.PRIMARY };
  return (
    <Section title="Header, NavBar">
      <Block style={{ marginHorizontal: -SIZES.BASE, gap: SIZES.BASE / 2 }}>
        <Header navigation={navigation} back title={t('Menu:settings')} />
        <Header navigation={navigation} back plus addGeneric title={t('Menu:generic')} />
        <Header {...blue} back help bgRadious={SIZES.BASE} title={t('settingsScreen:profile')} />
        <Header {...blue} backEncounter profile title="" />
        <Header navigation={navigation} notTransparent shadow title={t('Menu:changePhoneNumber')} />
        <Header navigation={navigation} back opacity title={t('Menu:wallet')} />
        <NavBar left={<Icon name="bell" />} title={t('Menu:labs')} right={<Icon name="more" />} />
      </Block>
    </Section>
  );
}
