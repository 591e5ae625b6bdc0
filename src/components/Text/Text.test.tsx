/*
 * Checks which style a `Text` gets when its shorthand props contradict each other, and how its
 * line limit grows with the system's font scale.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Dimensions, type TextStyle } from 'react-native';
import { COLORS, Theme } from '@/foundation/theme';
import { Text, type TextProps } from '.';
import { TextGrowth } from './TextGrowth';

// Each row sets props that compete, and the expected style names the winner. An empty `color`
// counts as absent. `style` beats `color` and `bold`, but an explicit `fontWeight` beats even
// `style`.
test.each<[TextProps, TextStyle]>([
  [{ h4: true, h1: true }, { fontSize: 14 }],
  [{ right: true, left: true, center: true }, { textAlign: 'right' }],
  [{ ternary: true, white: true }, { color: COLORS.TEXT_TERNARY }],
  [{ color: 'teal', secondary: true }, { color: 'teal' }],
  [{ color: '', secondary: true }, { color: COLORS.TEXT_SECONDARY }],
  [{ color: 'teal', style: { color: 'navy' } }, { color: 'navy' }],
  [
    { bold: true, medium: true, hl: true },
    { fontFamily: Theme.FONT_FAMILY_BOLD, fontWeight: '700' },
  ],
  [{ bold: true, style: { fontWeight: '200' } }, { fontWeight: '200' }],
  [{ fontWeight: '600', bold: true, style: { fontWeight: '200' } }, { fontWeight: '600' }],
])('a text with %j gets the style %j', (props, style) => {
  render(<Text {...props}>words</Text>);
  expect(screen.getByText('words')).toHaveStyle(style);
});

test('a text on the screen gets more lines when the system enlarges its texts', () => {
  const window = Dimensions.get('window');
  render(
    <TextGrowth>
      <Text numberOfLines={2}>words</Text>
    </TextGrowth>,
  );
  // The text is already mounted, so it has to react to the change: 2 lines at a scale of 1.5
  // become 3.
  act(() => Dimensions.set({ window: { ...window, fontScale: 1.5 } }));
  expect(screen.getByText('words')).toHaveProp('numberOfLines', 3);
  // The dimensions are global, so the old ones are put back for whatever runs next.
  act(() => Dimensions.set({ window }));
});
