import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { isRTL, t } from '@/foundation/i18n';
import { SIZES } from '@/foundation/theme';
import { Text } from '../Text';
import { asDrawn, directionOf } from '../TypedText/directionOf';
import { isPictureAddress, parseHtml, type Emphasis, type Line } from '@/foundation/format/parseHtml';

interface HtmlTextProps {
  html?: string | null;
  /** In place of a text without words, as an emptied editor leaves it. */
  empty?: ReactNode;
  /** For copying. */
  selectable?: boolean;
}

/** A stored rich text, drawn as our own texts: nothing in it runs or leads anywhere, and pictures come by https only. */
export function HtmlText({ html, empty = null, selectable }: HtmlTextProps) {
  const lines = parseHtml(html ?? '');
  if (lines.length === 0) return empty;
  const direction = directionOf(lines.map(wordsOf).join(' '));
  return (
    <View style={styles.lines}>
      {lines.map((line, place) =>
        line.picture && isPictureAddress(line.picture) ? (
          <Picture key={place} uri={line.picture} />
        ) : (
          <HtmlLine
            key={place}
            {...line}
            spans={line.picture ? [UNDRAWN] : line.spans}
            textDirection={direction}
            selectable={selectable}
          />
        ),
      )}
    </View>
  );
}

/** Nobody should take a text for whole that has a picture which cannot be shown. */
const UNDRAWN = { text: `[${t('RichText:picture')}]`, emphases: [] };

const wordsOf = ({ spans }: Line) => spans.map(({ text }) => text).join('');

interface HtmlLineProps extends Line {
  /** For a line of figures alone, which has no side of its own. */
  textDirection?: 'ltr' | 'rtl';
  selectable?: boolean;
}

/** Stands on the side where its own language begins, as in the editor. */
function HtmlLine({ textDirection, selectable, ...line }: HtmlLineProps) {
  const { marker, depth, spans } = line;
  const words = wordsOf(line);
  const direction = directionOf(words);
  const side = direction ?? textDirection;
  const crosses = !!side && (side === 'rtl') !== isRTL;
  const indent = Math.max(0, marker ? depth - 1 : depth) * MARKER_WIDTH;
  return (
    <View style={[styles.line, crosses ? [styles.crossing, { marginEnd: indent }] : { marginStart: indent }]}>
      {!!marker && (
        <Text
          h4
          left={!crosses}
          right={crosses}
          ternary
          style={[styles.marker, crosses && { writingDirection: side }]}
        >
          {marker}
        </Text>
      )}
      <Text
        h4
        left={!crosses}
        right={crosses}
        ternary
        selectable={selectable}
        style={[styles.words, { writingDirection: direction ?? 'ltr' }]}
      >
        {spans.map(({ text, emphases }, place) => {
          const shown = asDrawn(text, words);
          return emphases.length > 0 ? <Emphasised key={place} text={shown} emphases={emphases} /> : shown;
        })}
        {spans.length === 0 && ' '}
      </Text>
    </View>
  );
}

const Picture = ({ uri }: { uri: string }) => (
  <Image
    source={{ uri }}
    accessibilityLabel={t('RichText:picture')}
    resizeMode="contain"
    style={styles.picture}
  />
);

const Emphasised = ({ text, emphases }: { text: string; emphases: Emphasis[] }) => (
  <Text
    ternary
    bold={emphases.includes('bold')}
    italic={emphases.includes('italic')}
    underline={emphases.includes('underline')}
    style={[styles.inLine, emphases.includes('struck') && styles.struck]}
  >
    {text}
  </Text>
);

const MARKER_WIDTH = SIZES.BASE * 1.5;

const styles = StyleSheet.create({
  lines: { gap: SIZES.BASE / 4 },
  line: { flexDirection: 'row' },
  crossing: { flexDirection: 'row-reverse' },
  marker: { minWidth: MARKER_WIDTH },
  words: { flex: 1 },
  picture: { width: '100%', height: SIZES.BASE * 12 },
  // A browser would give it the page's direction, and set it apart from its line.
  inLine: { writingDirection: undefined },
  struck: { textDecorationLine: 'line-through' },
});
