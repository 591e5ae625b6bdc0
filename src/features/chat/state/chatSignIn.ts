import type { UnknownAction } from 'redux';
import type { SagaIterator } from 'redux-saga';
import { call, delay, put, race, select, take } from 'redux-saga/effects';
import { doctor, newestProfile, patient } from '@/features/profiles/state/ownProfile';
import { fullName } from '@/foundation/format/fullName';
import { localAction, operation, requestSlice, underWay } from '@/foundation/request';
import { sessionToken } from '@/foundation/storage/sessionToken';
import { chat } from '@/platform/chat';
import type { ChatUser, Profile } from '@/records';
import type { RootState } from '@/store/rootReducer';

/** How long a sign-out waits for the chat service, which may not answer offline. The next user waits with it. */
const PUSH_REMOVAL_MS = 10_000;

export interface ChatUserIdentity {
  sendbirdUserId: string;
  sendbirdNickname: string;
  profilePicture?: string | null;
}

export const chatIdentityOf = (profile: Profile): ChatUserIdentity => ({
  sendbirdUserId: String(profile.user?.id ?? ''),
  sendbirdNickname: fullName(profile),
  profilePicture: profile.user?.imageUrl,
});

export const chatSignOut = operation({
  type: 'SENDBIRD_LOGOUT',
  *run(): SagaIterator<'success'> {
    const removal = chat.unregisterPushToken().catch(() => console.warn('The chat pushes were not ended'));
    yield race([call(() => removal), delay(PUSH_REMOVAL_MS)]);
    yield call(chat.disconnect);
    return 'success';
  },
});

/** Connects the user, and tells the chat service his present name and picture. */
export async function connectToChat({ sendbirdUserId, sendbirdNickname, profilePicture }: ChatUserIdentity) {
  if (!sendbirdUserId) throw new Error('UserID is required.');
  if (!sendbirdNickname) throw new Error('Nickname is required.');
  await chat.connect(sendbirdUserId, sessionToken.get);
  return chat.updateProfile({ nickname: sendbirdNickname, imageUrl: profilePicture ?? null });
}

export const chatSignIn = operation({
  type: 'SENDBIRD_INIT_LOGIN',
  names: { success: 'SENDBIRD_LOGIN_SUCCESS', failure: 'SENDBIRD_LOGIN_ERROR' },
  *run(identity: ChatUserIdentity): SagaIterator<ChatUser> {
    // The last user's sign-out may still be under way, and would disconnect this one.
    if (yield select((state: RootState) => state.sendbirdAuthReducer.isSigningOut))
      yield take([chatSignOut.types.success, chatSignOut.types.failure]);
    return yield call(connectToChat, identity);
  },
});

export const chatConnectionChanged = localAction<boolean>('CHAT_CONNECTION_CHANGED');

export const sendbirdAuthReducer = requestSlice(
  [underWay('isSigningIn', chatSignIn), underWay('isSigningOut', chatSignOut)],
  {
    initial: {
      sendbirdUser: null as ChatUser | null,
      isConnected: false,
      /** Counts how often the connection has come back. Open chats are then read again, since events were missed. */
      timesRestored: 0,
    },
    on: {
      [chatSignIn.types.success]: (state, { payload }: ReturnType<typeof chatSignIn.success>) => ({
        sendbirdUser: payload,
        // A repeated sign-in does not mean that there is a connection. It may have dropped, and then `timesRestored`
        // must count its return.
        isConnected: state.isConnected || !state.sendbirdUser,
      }),
      [chatSignOut.types.success]: () => ({ sendbirdUser: null, isConnected: false }),
      [chatConnectionChanged.type]: (
        state,
        { payload: isConnected }: ReturnType<typeof chatConnectionChanged>,
      ) => ({
        isConnected,
        timesRestored:
          state.timesRestored + Number(isConnected && !state.isConnected && !!state.sendbirdUser),
      }),
    },
  },
);

export function* ownProfile(): SagaIterator<Profile> {
  const role: RootState['LoginReducer']['userRole'] = yield select(
    (state: RootState) => state.LoginReducer.userRole,
  );
  return yield role === 'ROLE_DOCTOR'
    ? call(() => newestProfile(doctor))
    : call(() => newestProfile(patient));
}

/**
 * Signs in to the chat service, unless the home screens have done so: they may have been offline, and a tap
 * on a notification can open a chat before them. Throws when it fails.
 */
export function* signedInToChat(): SagaIterator<void> {
  const auth = select((state: RootState) => state.sendbirdAuthReducer);
  type Auth = ReturnType<typeof sendbirdAuthReducer>;
  const before: Auth = yield auth;
  if (before.sendbirdUser) return;
  if (!before.isSigningIn) {
    const profile: Profile = yield call(ownProfile);
    const now: Auth = yield auth;
    if (now.sendbirdUser) return;
    if (!now.isSigningIn) yield put(chatSignIn.request(chatIdentityOf(profile)));
  }
  const outcome: UnknownAction = yield take([chatSignIn.types.success, chatSignIn.types.failure]);
  if (outcome.type === chatSignIn.types.failure) throw outcome.error;
}

/** Makes the `run` of an operation of the chat service, which signs in first. */
export const inChat = <Payload, Data>(request: (payload: Payload) => Promise<Data>) =>
  function* (payload: Payload): SagaIterator<Data> {
    yield call(signedInToChat);
    return yield call(request, payload);
  };
