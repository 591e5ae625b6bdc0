/** Makes the creator of an action that carries a value into the store, without a server call. */
export const localAction = <Payload = void>(type: string) =>
  Object.assign((payload: Payload) => ({ type, payload }), { type });
