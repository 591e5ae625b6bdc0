/*
 * Opens the user's chat with a support agent. The opening runs `supportAgent` as a step, puts the
 * agent in the doctor's place beside the user's own profile, and passes that pair to
 * `channelCreation`. The url of the resulting channel is what the caller gets.
 */
import type { SagaIterator } from 'redux-saga';
import { call } from 'redux-saga/effects';
import { ApiClient, Endpoints, usableRecord } from '@/foundation/api';
import { UNREADABLE_ANSWER } from '@/foundation/api/failure';
import { notSignedIn, operation, runAsStep } from '@/foundation/request';
import { chat } from '@/platform/chat';
import type { ChatChannel } from '@/records';
import { channelOfPair, metadataOfPair, type ChatPair, type ChatParty } from './channelOfPair';
import { ownProfile } from './chatSignIn';
import { channelCreation, type AboutChannel } from './groupChannels';

export type MedicalSupportAgent = ChatParty;

export const supportAgent = operation({
  type: 'GET_MEDICAL_SUPPORT',
  names: { toggle: 'GET_MEDICAL_SUPPORT_TOGGLE' },
  async run() {
    const url = Endpoints.GET_MEDICAL_SUPPORT_URL;
    const agent = usableRecord('id', await ApiClient.getRequestData<MedicalSupportAgent>(url));
    // The agent's user id must be present, because the agent becomes one half of the pair. An
    // answer of `notSignedIn` has no user and is passed on unchanged.
    if (agent !== notSignedIn && agent.user?.id == null) throw UNREADABLE_ANSWER;
    return agent;
  },
});

/** Finds the support agent and the patient's channel with them. The first time, it makes that channel. */
export const supportChatOpening = operation({
  type: 'OPEN_SUPPORT_CHAT',
  *run(): SagaIterator<AboutChannel> {
    const pair: ChatPair = {
      doctor: yield call(() => runAsStep(supportAgent)),
      patient: yield call(ownProfile),
    };
    const { url }: ChatChannel = yield call(() => runAsStep(channelCreation, channelOfPair(pair)));
    // The failure is caught inside the call, so the saga goes on and still returns the url.
    yield call(() =>
      chat
        .setMetadata(url, metadataOfPair(pair))
        .catch(() => console.warn('The support chat opens without its metadata')),
    );
    return { channelUrl: url };
  },
});
