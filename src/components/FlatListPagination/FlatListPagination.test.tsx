/*
 * Drives the paged list by hand: the tests fetch the rendered FlatList and call its onEndReached
 * prop, so no layout or scrolling is needed to reach an end. They then compare the calls that come
 * through to the mock. The pull test works the same way, through the props of the refresh control.
 */
import { act, render, screen } from '@testing-library/react-native';
import { FlatList, RefreshControl } from 'react-native';
import { Text } from '../Text';
import { FlatListPagination } from '.';

const renderItem = ({ item }: { item: string }) => <Text>{item}</Text>;

beforeEach(() => jest.useFakeTimers());

test.each([
  { when: 'idle', data: ['a'], isLoading: false, calls: [[]] },
  { when: 'a page is loading', data: ['a'], isLoading: true, calls: [] },
  { when: 'the first page is loading', data: undefined, isLoading: true, calls: [] },
  { when: 'the first page has not been asked for', data: [], isLoading: false, calls: [] },
])(
  'the list asks for its next page only if it shows a first one and nothing is loading: $when',
  ({ data, isLoading, calls }) => {
    const onEndReached = jest.fn();
    render(<FlatListPagination {...{ data, isLoading, renderItem, onEndReached }} />);

    screen.UNSAFE_getByType(FlatList).props.onEndReached({ distanceFromEnd: 0 });

    // Each inner array holds the arguments of one call, so [[]] means one call with none: the
    // distance that FlatList reports must not be passed on.
    expect(onEndReached.mock.calls).toEqual(calls);
    expect(screen.queryAllByLabelText('Loading')).toHaveLength(Number(isLoading));
  },
);

test.each([
  { after: ['a'], calls: 1 },
  { after: ['a', 'b'], calls: 0 },
])(
  'a list whose end was reached during loading asks for the next page afterwards, unless it has grown: $after',
  ({ after, calls }) => {
    const onEndReached = jest.fn();
    const list = (data: string[], isLoading: boolean) => (
      <FlatListPagination {...{ data, isLoading, renderItem, onEndReached }} />
    );
    render(list(['a'], true));
    // The list has one item and is loading, so this end is only noted, with length 1.
    screen.UNSAFE_getByType(FlatList).props.onEndReached({ distanceFromEnd: 0 });
    // The second loading shows that a missed end is made up for just once: ['a'] still has length
    // 1 and gives one call, not two, while ['a', 'b'] has length 2 and gives none.
    for (const isLoading of [false, true, false]) screen.rerender(list(after, isLoading));

    expect(onEndReached).toHaveBeenCalledTimes(calls);
  },
);

test('a pull reloads the list once and its spinner goes by itself; `disableRefresh` leaves nothing to pull', () => {
  const refresh = jest.fn();
  // Looked up anew at each call, since props read before a render would be stale.
  const control = () => screen.UNSAFE_queryByType(RefreshControl)?.props;
  render(<FlatListPagination data={['a']} renderItem={renderItem} refresh={refresh} />);

  act(() => control()?.onRefresh());
  expect(refresh.mock.calls).toEqual([[]]);
  expect(control()?.refreshing).toBe(true);
  // Nothing tells the control that the reload is done, so the fake clock alone must end the
  // spinner.
  act(() => jest.advanceTimersByTime(2000));
  expect(control()?.refreshing).toBe(false);

  screen.rerender(
    <FlatListPagination data={['a']} renderItem={renderItem} refresh={refresh} disableRefresh />,
  );
  expect(control()).toBeUndefined();
});
