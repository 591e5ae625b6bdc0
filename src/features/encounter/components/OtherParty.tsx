import { useContext, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LiveText } from '@/components/LiveText';
import { Text } from '@/components/Text';
import { useFocusOnPage } from '@/components/useFocusOnPage';
import { t } from '@/foundation/i18n';
import { COLORS, SIZES } from '@/foundation/theme';
import { ConnectedContext, MaxUidContext, MinUidContext } from '../kit';

/** After joining, the engine reports who else is there. If it has named nobody after this time, we say so. */
const OTHERS_MS = 1000;

interface OtherPartyProps {
  /** Absent until it has been read, or a screen reader would say the sentence twice. */
  name?: string;
  /**
   * The other person has been in the call before. The page remembers it, since this component starts afresh
   * at each return to the call.
   */
  hasCome: boolean;
}

/** Heads the call, and says when the other person comes and goes: not everybody sees it from the pictures. */
export function OtherParty({ name, hasCome }: OtherPartyProps) {
  const everybody = [...useContext(MaxUidContext), ...useContext(MinUidContext)];
  const isHere = everybody.some(({ uid }) => uid !== 'local');
  const isConnected = useContext(ConnectedContext);
  const [isSettled, setSettled] = useState(false);
  useFocusOnPage(!!name);

  useEffect(() => {
    if (!isConnected) return;
    const timer = setTimeout(() => setSettled(true), OTHERS_MS);
    return () => {
      clearTimeout(timer);
      setSettled(false);
    };
  }, [isConnected]);

  if (!name) return null;
  const isAbsent = hasCome ? 'videoCall:hasGone' : 'videoCall:isAwaited';
  const isKnown = isConnected && (isHere || isSettled);
  const presence = t(!isKnown ? 'videoCall:isConnecting' : isHere ? 'videoCall:isHere' : isAbsent);
  return (
    <View style={styles.pill}>
      <LiveText h5 white left role="heading" text={`${name} ${presence}`}>
        <Text h4 bold white>
          {name}
        </Text>
        {'\n'}
        {presence}
      </LiveText>
    </View>
  );
}

const styles = StyleSheet.create({
  // It lies beside the small picture, on black, since the large one behind it can be white.
  pill: {
    position: 'absolute',
    top: SIZES.BASE,
    end: SIZES.BASE,
    zIndex: 11,
    maxWidth: '48%',
    paddingHorizontal: SIZES.BASE * 0.75,
    paddingVertical: SIZES.BASE / 4,
    borderRadius: SIZES.CARD_ROUNDED,
    pointerEvents: 'none',
    backgroundColor: COLORS.BLACK,
  },
});
