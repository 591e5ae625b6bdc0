import { useState } from 'react';
import { useDispatch } from 'react-redux';
import { useSearchDelay } from '@/components/SearchStrip/useSearchDelay';
import { useStatusBarColor } from '@/features/shell/shared/useStatusBarColor';
import type { Navigation, ScreenProps } from '@/foundation/routes';
import { COLORS } from '@/foundation/theme';
import { useAppSelector } from '@/store/useAppSelector';
import { useRead } from '@/store/useRead';
import { hasSupportName } from '../state/channelOfPair';
import { channelList, markChatAsRead } from '../state/groupChannels';
import { ConversationsView } from './ConversationsView';

const SEARCH_DELAY_MS = 1500;

export function ConversationsScreen({ navigation }: ScreenProps<'Conversations'>) {
  useStatusBarColor(COLORS.PRIMARY);
  const dispatch = useDispatch();
  const isPatient = useAppSelector((state) => state.LoginReducer.userRole === 'ROLE_PATIENT');
  const ownId = useAppSelector((state) => state.sendbirdAuthReducer.sendbirdUser?.userId);
  const timesRestored = useAppSelector((state) => state.sendbirdAuthReducer.timesRestored);
  const [search, setSearch] = useState('');
  const [searched, setSearched] = useState('');
  const searchDelay = useSearchDelay(SEARCH_DELAY_MS);
  const channels = useRead(
    channelList,
    (state) => state.groupChannelReducer,
    { groupChannelCollection: { nicknameContains: searched || undefined } },
    { when: 'focused', againAt: timesRestored },
  );

  function handleSearch(text: string) {
    setSearch(text);
    searchDelay.restart(() => setSearched(text.trim()));
  }

  function getChannelList() {
    searchDelay.cancel();
    setSearch('');
    if (searched) setSearched('');
    else channels.reload();
  }

  return (
    <ConversationsView
      navigation={navigation as Navigation}
      state={{ isPatient, ownId, search, isSearched: !!searched, channels: searchDelay.covered(channels) }}
      actions={{
        handleSearch,
        getChannelList,
        markChatAsRead: (channelUrl) => dispatch(markChatAsRead({ channelUrl })),
        open: ({ url, name }) =>
          navigation.navigate('RealTimeChat', { channelUrl: url, isMedicalSupport: hasSupportName(name) }),
      }}
    />
  );
}
