import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Modal, ModalLine } from '.';

const modals = (...open: string[]) => (
  <ModalLine>
    {['dialog', 'popup'].map((name) => (
      <Modal key={name} visible={open.includes(name)}>
        <Text>{name}</Text>
        <Modal visible={open.includes(`list in ${name}`)}>
          <Text>list</Text>
        </Modal>
      </Modal>
    ))}
  </ModalLine>
);
const shown = () => screen.queryAllByText(/./).map((text) => text.props.children);
const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));

jest.useFakeTimers();

test('on an iPhone a modal opens inside another at once, and beside it only when that has faded out', () => {
  render(modals('dialog'));
  fireEvent(screen.getByText('dialog'), 'show');
  screen.rerender(modals('dialog', 'list in dialog', 'popup'));
  wait(10_000);
  expect(shown()).toEqual(['dialog', 'list']);
  screen.rerender(modals('popup'));
  expect(shown()).toEqual([]);
  wait(500);
  expect(shown()).toEqual(['popup']);
});

test('a modal that the system never shows does not keep the next one waiting', () => {
  render(modals('dialog', 'popup'));
  wait(2000);
  expect(shown()).toContain('popup');
});
