import { StyleSheet, View } from 'react-native';
import { FlatListPagination } from '@/components/FlatListPagination';
import { Header } from '@/components/Header';
import { Loaded } from '@/components/Loaded';
import { LoadingAnimation } from '@/components/LoadingAnimation';
import { NoDataFound } from '@/components/NoDataFound';
import { SearchStrip } from '@/components/SearchStrip';
import { t } from '@/foundation/i18n';
import type { Navigation } from '@/foundation/routes';
import { COLORS, SIZES } from '@/foundation/theme';
import type { ChatChannel } from '@/records';
import type { Reading } from '@/store/useRead';
import { ConversationRow } from '../components/ConversationRow';

interface ConversationsViewProps {
  navigation: Navigation;
  state: {
    isPatient: boolean;
    ownId?: string;
    search: string;
    isSearched: boolean;
    channels: Reading<ChatChannel[]>;
  };
  actions: {
    handleSearch: (text: string) => void;
    /** Reads the whole list, and so ends a search. */
    getChannelList: () => void;
    markChatAsRead: (channelUrl: string) => void;
    open: (channel: ChatChannel) => void;
  };
}

export function ConversationsView({ navigation, state, actions }: ConversationsViewProps) {
  const empty = (
    <NoDataFound
      noConversations
      content={t(state.isSearched ? 'AppointmentsScreen:noDataFound' : 'conversations:noConversationsYet')}
      onRefresh={actions.getChannelList}
    />
  );
  return (
    <>
      <Header
        back
        white
        bgColor={COLORS.PRIMARY}
        title={t('Screen:myConversations')}
        navigation={navigation}
      />
      <View style={styles.top}>
        <View style={styles.strip} />
        <SearchStrip
          value={state.search}
          onChangeText={actions.handleSearch}
          placeholder={t(
            state.isPatient ? 'conversations:searchByProvider' : 'conversations:searchByPatient',
          )}
          filterBtn={false}
        />
      </View>
      <View style={styles.page}>
        <Loaded read={state.channels} skeleton={<LoadingAnimation />} empty={empty}>
          {(channels) => (
            <FlatListPagination
              role="list"
              data={channels}
              keyExtractor={({ url }) => url}
              renderItem={({ item }) => (
                <ConversationRow
                  channel={item}
                  ownId={state.ownId}
                  onPress={() => actions.open(item)}
                  onMarkAsRead={() => actions.markChatAsRead(item.url)}
                />
              )}
              refresh={actions.getChannelList}
              contentContainerStyle={styles.rows}
            />
          )}
        </Loaded>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  top: { paddingHorizontal: SIZES.BASE },
  strip: { position: 'absolute', top: 0, start: 0, end: 0, height: '50%', backgroundColor: COLORS.PRIMARY },
  page: { flex: 1, gap: SIZES.BASE, paddingHorizontal: SIZES.BASE, paddingTop: SIZES.BASE },
  rows: { overflow: 'hidden', borderRadius: SIZES.CARD_BORDER_RADIUS, backgroundColor: COLORS.WHITE },
});
