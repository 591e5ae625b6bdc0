import type { PageRecord } from '@/records';
import { takePage } from './takePage';

const page = (number: number) => ({ number, content: [`page ${number}`] }) as PageRecord<string>;
const held = { items: ['page 0', 'page 1'], pagination: page(1) };

test.each([
  ['the next page is appended', 2, 2, ['page 0', 'page 1', 'page 2']],
  ['a page is not taken twice', 1, 1, held.items],
  ['a page that was not asked for is left', 2, 0, held.items],
  ['no page is skipped', 3, 3, held.items],
  ['the first page starts afresh', 0, 0, ['page 0']],
])('%s', (_, arrived, asked, items) => {
  expect(takePage(held, page(arrived), asked).items).toEqual(items);
});
