/*
 * Renders the same text, "call Now", with different props and checks the accessible name and the
 * style, which shows which prop wins where several compete.
 */
import { render, screen } from '@testing-library/react-native';
import type { ViewStyle } from 'react-native';
import { COLORS, Layout } from '@/foundation/theme';
import { RoundButton, type RoundButtonProps } from '.';

// Lowercase beats uppercase, and capitalize beats lowercase. In the last case the icon's width of
// 66 beats the large share of the window, and the outline's radius beats the round one.
test.each<[RoundButtonProps, string, ViewStyle]>([
  [
    { color: 'info', uppercase: true },
    'CALL NOW',
    { backgroundColor: COLORS.INFO, shadowColor: COLORS.INFO },
  ],
  [
    { color: 'teal', size: 'large', uppercase: true, lowercase: true },
    'call now',
    { backgroundColor: 'teal', width: Layout.window.width * 0.9 },
  ],
  [{ color: 'transparent', lowercase: true, capitalize: true }, 'Call Now', { borderColor: COLORS.WHITE }],
  [
    { color: 'white', size: 'large', onlyIcon: true, round: true, outline: true },
    'call Now',
    { width: 66, borderRadius: 48 },
  ],
])('a round button with %j is named %s and gets the style %j', (props, name, style) => {
  render(<RoundButton {...props}>call Now</RoundButton>);
  expect(screen.getByRole('button', { name })).toHaveStyle(style);
});
