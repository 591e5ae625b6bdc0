/*
 * Renders menu cards and finds them by role, so that name and busy state are checked as
 * accessibility data.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { CategoryCard } from '../CategoryCard';
import { CategoryCard2 } from '../CategoryCard2';
import { IconTextCard } from '../IconTextCard';

// With `dotted` the expected name has neither the number nor "Pinned", although both props are
// still passed.
test.each([
  ['Visits, 3, Pinned', <CategoryCard2 key="" text="Visits" numberOnBadge={3} pinned />],
  ['Visits', <CategoryCard2 key="" text="Visits" numberOnBadge={3} pinned dotted />],
  [/Cardiology ?12 doctors/, <IconTextCard key="" text="Cardiology" subtext="12 doctors" />],
])('a screen reader hears what a card shows: "%s"', (name, card) => {
  render(card);
  expect(screen.getByRole('button')).toHaveAccessibleName(name);
});

test('a busy card says so and cannot be pressed again', () => {
  const onPress = jest.fn();
  render(<CategoryCard text="Medical Support" loading onPress={onPress} />);
  // The query itself checks the busy state, since it throws if no button matches.
  fireEvent.press(screen.getByRole('button', { name: 'Medical Support', busy: true }));
  expect(onPress).not.toHaveBeenCalled();
});
