import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { isRTL, t } from '@/foundation/i18n';
import { SIZES } from '@/foundation/theme';
import { Text } from '../Text';
import { asDrawn, directionOf } from '../TypedText/directionOf';
import { isPictureAddress, parseHtml, type Emphasis, type Line } from '@/foundation/format/parseHtml';

interface HtmlTextProps {
  html?: string | null;
  /** Shown in place of a text without words, such as an emptied editor leaves. */
  empty?: ReactNode;
  /** Lets the user select the text, to copy it. */
  selectable?: boolean;
}

/** A stored rich text, drawn by our own `Text`: no script in it runs, no link opens, and pictures need https. */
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

/** Shown in place of a picture that cannot be drawn, or a reader would think that the text is complete. */
const UNDRAWN = { text: `[${t('RichText:picture')}]`, emphases: [] };

const wordsOf = ({ spans }: Line) => spans.map(({ text }) => text).join('');

interface HtmlLineProps extends Line {
  /** The direction of the whole text. A line of figures alone takes it over, since it has none of its own. */
  textDirection?: 'ltr' | 'rtl';
  selectable?: boolean;
}

/** One line. It begins on the side where its own language begins, as it did in the editor. */
function HtmlLine({ textDirection, selectable, ...line }: HtmlLineProps) {
  const { marker, depth, spans } = line;
  const words = wordsOf(line);
  const direction = directionOf(words);
  const side = direction ?? textDirection;
  const runsAgainstPage = !!side && (side === 'rtl') !== isRTL;
  const indent = Math.max(0, marker ? depth - 1 : depth) * MARKER_WIDTH;
  return (
    <View
      style={[
        styles.line,
        runsAgainstPage ? [styles.againstPage, { marginEnd: indent }] : { marginStart: indent },
      ]}
    >
      {!!marker && (
        <Text
          h4
          left={!runsAgainstPage}
          right={runsAgainstPage}
          ternary
          style={[styles.marker, runsAgainstPage && { writingDirection: side }]}
        >
          {marker}
        </Text>
      )}
      <Text
        h4
        left={!runsAgainstPage}
        right={runsAgainstPage}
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
  againstPage: { flexDirection: 'row-reverse' },
  marker: { minWidth: MARKER_WIDTH },
  words: { flex: 1 },
  picture: { width: '100%', height: SIZES.BASE * 12 },
  // Otherwise a browser would give these words the page's direction, and set them apart from the rest of their line.
  inLine: { writingDirection: undefined },
  struck: { textDecorationLine: 'line-through' },
});
