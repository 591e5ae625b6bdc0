/**
 * Stands in for `platform/chat`: every request succeeds without data. To send an event, a test calls `tell`
 * from `platform/chat/listeners`.
 */
const real = jest.requireActual<typeof import('@/platform/chat')>('@/platform/chat');

export const { PAGE_SIZE } = real;

export const chat = {
  ...Object.fromEntries(Object.keys(real.chat).map((name) => [name, jest.fn(async () => {})])),
  listen: real.chat.listen,
};
