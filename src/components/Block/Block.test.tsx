/*
 * Renders a Block for each set of props and compares the flattened style with the expected
 * entries. The cases cover the precedence of flags, props and the style prop.
 */
import { render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { Block, type BlockProps } from '.';

// Zero counts as not given, so it sets no style. Where left and right meet, left wins because its
// flag is applied later, and the caller's style beats the height prop: 5, not 9.
test.each<[BlockProps, object]>([
  [{ flex: true }, { flex: 1 }],
  [{ flex: 1.5 }, { flex: 1.5 }],
  [
    { flex: 0, height: 0, width: 0 },
    { flex: undefined, height: undefined, width: undefined },
  ],
  [
    { left: true, right: true, center: true },
    { alignItems: 'flex-start', alignSelf: 'center' },
  ],
  [
    { space: 'between', middle: true },
    { alignItems: 'center', justifyContent: 'space-between' },
  ],
  [{ width: '60%', fluid: true }, { width: '60%' }],
  [
    { shadowColor: 'teal', shadow: true },
    { shadowColor: 'teal', shadowRadius: 8 },
  ],
  [
    { card: true, height: 9, style: { borderColor: 'teal', height: 5 } },
    { borderColor: 'teal', height: 5 },
  ],
])('a block with %j gets the style %j', (props, expected) => {
  render(<Block testID="block" {...props} />);
  const style = StyleSheet.flatten(screen.getByTestId('block').props.style);
  // Compares the named entries only, since the base style may add others. An entry expected to be
  // undefined passes when it is absent.
  expect(Object.keys(expected).map((name) => style[name])).toEqual(Object.values(expected));
});
