/*
 * Prints one line of text for each style flag of `Text`, with the flag's name beside it, then two
 * `Block` cards, one plain and one with a shadow. To show a further flag, add its name to one of
 * the two lists.
 */
import { Block } from '@/components/Block';
import { Text } from '@/components/Text';
import { t } from '@/foundation/i18n';
import { COLORS, SIZES } from '@/foundation/theme';
import { Panel } from './Panel';
import { Section } from './Section';

const SIZE_FLAGS = ['hxl', 'hl', 'h1', 'h2', 'h3', 'h4', 'h5', 'h6', 'hS'];
const OTHER_FLAGS = ['medium', 'bold', 'underline', 'italic', 'muted', 'red', 'secondary', 'ternary'];
const box = { padding: SIZES.BASE };

export function TextSection() {
  // The flag's name becomes a prop set to true. Flags that set no size get `h4` as well. The
  // spread must come last: for the flag 'h4' the first prop is false, and the spread turns it back
  // to true.
  const sample = (flag: string) => (
    <Block key={flag} row middle space="between">
      <Text h4={OTHER_FLAGS.includes(flag)} {...{ [flag]: true }}>
        {t('tabs:today')}
      </Text>
      <Text h5>{flag}</Text>
    </Block>
  );
  return (
    <Section title="Text, Block">
      <Panel>
        <Block>{[...SIZE_FLAGS, ...OTHER_FLAGS].map(sample)}</Block>
        <Block row space="evenly">
          <Block card style={box}>
            <Text h5>card</Text>
          </Block>
          <Block card shadow shadowColor={COLORS.SECONDARY} backgroundColor={COLORS.WHITE} style={box}>
            <Text h5>shadow</Text>
          </Block>
        </Block>
      </Panel>
    </Section>
  );
}
