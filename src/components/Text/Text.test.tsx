import { render, screen } from '@testing-library/react-native';
import type { TextStyle } from 'react-native';
import { COLORS, Theme } from '@/foundation/theme';
import { Text, type TextProps } from '.';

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
])('%j is drawn with %j', (props, style) => {
  render(<Text {...props}>words</Text>);
  expect(screen.getByText('words')).toHaveStyle(style);
});
