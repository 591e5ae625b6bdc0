/*
 * Counts down a few seconds on a full page and then replaces itself by the `Encounter` screen with
 * the same parameters. On mount it resets the stored encounter data and starts the timer, while
 * the visible seconds are computed separately from a fixed end time.
 */
import { StackActions } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { Text } from '@/components/Text';
import { now } from '@/foundation/clock';
import { t } from '@/foundation/i18n';
import type { ScreenProps } from '@/foundation/routes';
import { COLORS, SIZES, textGrowth } from '@/foundation/theme';
import { useSecondsUntil } from '../hooks/useSecondsUntil';
import { encounterData } from '../state/encounterData';

/**
 * Serves both the timer and the displayed countdown, so the two end together.
 */
const PAUSE_MS = 4000;
/** The ring and its words grow together, up to what fits a narrow window. */
const GROWTH = Math.min(textGrowth(), 1.5);
/**
 * The diameter follows the text growth: 200 at a growth of 1, and at most 200 * 1.5 = 300.
 */
const RING = 200 * GROWTH;

/** A short pause between a call that broke off and its fresh start. */
export function EncounterRejoin({ navigation, route }: ScreenProps<'EncounterRejoin'>) {
  const dispatch = useDispatch();
  // The initialiser runs once, so the renders of the countdown do not push the end further away.
  const [end] = useState(() => now() + PAUSE_MS);
  const seconds = useSecondsUntil(end);

  // `source` and `target` name this very route in its own navigator. Without them, the replacement
  // would hit whichever route is focused when the timer fires.
  const rejoin = useEffectEvent(() =>
    navigation.dispatch({
      ...StackActions.replace('Encounter', route.params),
      source: route.key,
      target: navigation.getState().key,
    }),
  );
  useEffect(() => {
    dispatch(encounterData.reset());
    const timer = setTimeout(() => rejoin(), PAUSE_MS);
    // Leaving the page during the pause cancels the replacement.
    return () => clearTimeout(timer);
  }, [dispatch]);

  return (
    <View style={styles.page}>
      <View style={styles.frame}>
        <Text h4 center maxFontSizeMultiplier={GROWTH}>
          {t('encounterScr:reconnectingYou')}
        </Text>
        <View style={styles.digit}>
          <Text white style={styles.seconds}>
            {seconds}
          </Text>
        </View>
        <Text h4 center maxFontSizeMultiplier={GROWTH}>
          {t('encounterScr:seconds')}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: COLORS.WHITE },
  frame: {
    width: RING,
    height: RING,
    gap: 8,
    paddingHorizontal: SIZES.BASE,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 5,
    borderRadius: RING / 2,
    borderColor: COLORS.PRIMARY,
  },
  digit: {
    width: 35,
    height: 35,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 35 / 2,
    backgroundColor: COLORS.PRIMARY,
  },
  seconds: { paddingTop: 0, fontSize: 15 },
});
