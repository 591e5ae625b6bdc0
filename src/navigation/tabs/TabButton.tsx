import { StyleSheet } from 'react-native';
import { Block } from '@/components/Block';
import { Icon } from '@/components/Icon';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { TourStep } from '@/components/Tour';
import { t } from '@/foundation/i18n';
import { COLORS, globalStyles } from '@/foundation/theme';
import { useAppSelector } from '@/store/useAppSelector';
import type { Tab } from './Tab';

const DISC = 60;
/** How far the disc rises over the bar. */
export const DISC_RISE = 22;

export function TabButton({ tab, focused, onPress }: { tab: Tab; focused: boolean; onPress: () => void }) {
  const showsDisc = useAppSelector(
    ({ LoginReducer }) => LoginReducer.toggleBookIcon || !LoginReducer.isLoggedIn,
  );
  const { width, color } = globalStyles.bottomTabIcon(focused);
  const label = tab.centre ? globalStyles.bgIconText(focused) : globalStyles.bottomTabLabel(focused);

  const icon = tab.centre ? (
    showsDisc && (
      <Block style={[globalStyles.roundButtonWrapper, styles.disc]}>
        <Icon name={tab.icon} size={32} color={COLORS.WHITE} />
      </Block>
    )
  ) : (
    <Icon name={tab.icon} size={width} color={color} />
  );

  const content = (
    <>
      {icon}
      <Text
        h6
        bold={tab.centre}
        medium
        numberOfLines={1}
        maxFontSizeMultiplier={1.3}
        color={label.color as string}
        style={styles.label}
      >
        {t(tab.label)}
      </Text>
    </>
  );
  return (
    <Touchable role="tab" aria-selected={focused} onPress={onPress} style={styles.column}>
      {tab.tourStep ? (
        <TourStep {...tab.tourStep} style={styles.pointedAt}>
          {content}
        </TourStep>
      ) : (
        content
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  column: { flex: 1, height: DISC - DISC_RISE + 22, alignItems: 'center', justifyContent: 'flex-end' },
  pointedAt: { maxWidth: '100%', alignItems: 'center' },
  disc: { width: DISC, height: DISC },
  label: { minHeight: 18, marginTop: 2, marginBottom: 2, flexShrink: 0 },
});
