/*
 * Lays out the small display components with fixed values and no state. The values cover edges as
 * well as plain cases: a rating of 0, a half star at 3.5, and a count of three digits beside a
 * count of one. The icons are read from the `icons` table itself, so a new entry appears here
 * without a change.
 */
import { Badge } from '@/components/Badge';
import { Block } from '@/components/Block';
import { Icon, type IconName } from '@/components/Icon';
import { icons } from '@/components/Icon/icons';
import { Stars } from '@/components/Stars';
import { StepProgress } from '@/components/StepProgress';
import { SIZES } from '@/foundation/theme';
import { Panel } from './Panel';
import { Section } from './Section';

/**
 * Without `as const` the type of 'wrap' would widen to string, which a style doesn't accept.
 */
const wrapping = { flexWrap: 'wrap', alignItems: 'center', gap: SIZES.BASE * 0.75 } as const;

export function SignSection() {
  return (
    <Section title="StepProgress, Stars, Badge, Icon">
      <StepProgress step={1} />
      <StepProgress step={5} />
      <StepProgress step={3} steps={3} />
      <Panel>
        <Block row style={wrapping}>
          <Stars rating={0} />
          <Stars rating={3.5} />
          <Stars rating={5} size={SIZES.ICON_MEDIUM} />
          <Badge count={3} />
          <Badge count={120} />
        </Block>
      </Panel>
      <Panel>
        <Block row style={wrapping}>
          {(Object.keys(icons) as IconName[]).map((name) => (
            <Icon key={name} name={name} />
          ))}
        </Block>
      </Panel>
    </Section>
  );
}
