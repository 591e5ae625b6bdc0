/*
 * Shows the card components in pairs, then wide cards that fill a row alone, and last a row of
 * avatars above a line. The paired cards take their margins from `globalStyles`, one style for
 * each side. Icon and text of two entries are prepared once and reused, so the same content can be
 * compared across card types.
 */
import { Avatar } from '@/components/Avatar';
import { Block } from '@/components/Block';
import { CategoryCard } from '@/components/CategoryCard';
import { CategoryCard2 } from '@/components/CategoryCard2';
import { Icon } from '@/components/Icon';
import { IconTextCard } from '@/components/IconTextCard';
import { renderLine } from '@/components/renderLine';
import { t } from '@/foundation/i18n';
import { COLORS, globalStyles } from '@/foundation/theme';
import { Panel } from './Panel';
import { Section } from './Section';

/**
 * The facing margins of a pair add up to the margin below it: BASE / 3 twice equals BASE / 1.5. A
 * BASE of 24 would give 8 + 8 = 16 between the cards and 16 below.
 */
const { firstCategoryCard: first, secondCategoryCard: second } = globalStyles;
/**
 * Covers short and long names, Arabic script and no name at all. Each entry is also the React key
 * of its avatar, so no name may appear twice, the empty one included.
 */
const NAMES = ['Mariam Salem', 'Amina Khalifa', 'Abdulrahman Yousef Ben Othman', 'سلمى إدريس', ''];

export function CardSection() {
  // The keys match the props of `IconTextCard`, which takes the object by spreading.
  // `CategoryCard` calls the icon `top`, so there the two are passed one by one.
  const labs = { icon: <Icon name="testTube" size={32} />, text: t('Menu:labs') };
  const records = { icon: <Icon name="file" size={32} />, text: t('Menu:generic') };
  return (
    <Section title="Cards, Avatar, renderLine">
      <Block>
        <Block row>
          <CategoryCard top={labs.icon} text={labs.text} style={first} />
          <CategoryCard top={records.icon} text={records.text} loading style={second} />
        </Block>
        <Block row>
          <CategoryCard2
            top={<Icon name="calendar" />}
            text={t('AppointmentsScreen:myAppointment')}
            pinned
            numberOnBadge={3}
            style={first}
          />
          <CategoryCard2 top={<Icon name="plus" />} text={t('myClinic:addShortcut')} dotted style={second} />
        </Block>
        <Block row>
          <IconTextCard {...labs} center subtext={t('tabs:today')} style={first} />
          <IconTextCard {...records} center numberOfLines={3} style={second} />
        </Block>
        <Block row>
          <IconTextCard {...records} row left title={t('tabs:history')} subtext={t('tabs:today')} />
        </Block>
        <Block row>
          <IconTextCard
            row
            left
            icon={<Icon name="video" color={COLORS.WHITE} />}
            color={COLORS.SECONDARY}
            title={t('tabs:upComing')}
            text={t('landingScreen:caringForYou')}
            textStyle={{ color: COLORS.WHITE }}
          />
        </Block>
      </Block>
      <Panel>
        <Block row space="between">
          {NAMES.map((name) => (
            <Avatar key={name} name={name} />
          ))}
        </Block>
        {renderLine()}
      </Panel>
    </Section>
  );
}
