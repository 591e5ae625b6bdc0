import { useState } from 'react';
import { StyleSheet, View, type TextStyle } from 'react-native';
import { isRTL, t } from '@/foundation/i18n';
import type { RouteName } from '@/foundation/routes';
import { COLORS, SIZES, Theme } from '@/foundation/theme';
import { ConfirmToast } from '../ConfirmToast';
import { IconButton } from '../IconButton';
import { NavBar, type NavBarProps } from '../NavBar';
import { RefreshPlace } from '../RefreshControl';
import { addRoutesOf, type AddFlags } from './addRoutes';
import { TourButton } from './TourButton';

export interface HeaderProps extends NavBarProps, AddFlags {
  /** The navigation object of a stack or of tabs. */
  navigation: { goBack(): void; navigate(...to: never): void };
  back?: boolean;
  /** A back arrow that leads to the appointments. */
  backHome?: boolean;
  /** A back arrow that first asks whether to leave the call. */
  backEncounter?: boolean;
  /** Replaces what the back arrow does by itself. */
  onPress?: () => void;
  plus?: boolean;
  help?: boolean;
  profile?: boolean;
  white?: boolean;
  iconColor?: string;
  titleColor?: string;
  fontWeight?: TextStyle['fontWeight'];
  /** Draws the header faded, as when an overlay lies over the page. */
  opacity?: boolean;
  notTransparent?: boolean;
  bgColor?: string;
  /** The radius of the two bottom corners. */
  bgRadious?: number;
  shadow?: boolean;
  height?: number;
}

export function Header(props: HeaderProps) {
  const { navigation, back, backHome, backEncounter, onPress, plus, help, profile } = props;
  const { white, opacity, notTransparent, bgColor, bgRadious, shadow, height } = props;
  const [leaveCallModalVisibility, setLeaveCallModalVisibility] = useState(false);

  const navigate = (name: RouteName, params?: object) => navigation.navigate(...([name, params] as never));
  const stay = () => setLeaveCallModalVisibility(false);

  function leave() {
    stay();
    navigate('Encounter', { backEncounter: true });
  }

  function handlePress() {
    if (backEncounter) setLeaveCallModalVisibility(true);
    else if (backHome) navigate('Appointments');
    else navigation.goBack();
  }

  const iconColor = props.iconColor ?? (white || backEncounter ? COLORS.WHITE : COLORS.PRIMARY);
  const corners = { borderBottomStartRadius: bgRadious, borderBottomEndRadius: bgRadious };

  const arrow = (back || backHome || backEncounter) && (
    <IconButton
      name="backArrow"
      color={iconColor}
      label={t('Generic:goBack')}
      onPress={onPress ?? handlePress}
      style={[styles.arrow, backEncounter && styles.disc]}
    />
  );
  const action = plus ? (
    <IconButton
      name="plus"
      size={20}
      color={iconColor}
      label={t('AppointmentDetails:add')}
      onPress={() => addRoutesOf(props).forEach((route) => navigate(route))}
    />
  ) : (
    (help || profile) && <TourButton icon={help ? 'question' : 'user'} />
  );
  const actions = (
    <>
      <RefreshPlace />
      {!!action && <View style={styles.action}>{action}</View>}
    </>
  );

  return (
    <View
      style={[
        shadow && styles.shadow,
        opacity && styles.faded,
        !!height && { height },
        corners,
        { backgroundColor: bgColor },
      ]}
    >
      <NavBar
        left={arrow}
        right={actions}
        transparent={!notTransparent}
        rightStyle={styles.end}
        {...props}
        titleStyle={[titleStyleOf(props), props.titleStyle]}
        style={[corners, !!bgColor && { backgroundColor: bgColor }, props.style]}
      />
      {backEncounter && (
        <ConfirmToast
          visible={leaveCallModalVisibility}
          title={t('encounterScr:leave')}
          message={t('encounterScr:sureLeave')}
          cancelText={t('encounterScr:cancel')}
          confirmButtonColor={COLORS.SUCCESS}
          onConfirm={leave}
          onCancel={stay}
          onDismiss={stay}
          ignoreBackKey
        />
      )}
    </View>
  );
}

function titleStyleOf({ white, titleColor, opacity, fontWeight }: HeaderProps) {
  const color = opacity ? COLORS.BLACK : (titleColor ?? (white ? COLORS.WHITE : COLORS.HEADER));
  return [styles.title, { color }, !isRTL && !!fontWeight && { fontWeight }];
}

const styles = StyleSheet.create({
  // The icons themselves, not their wider targets, line up with the edges of the page.
  arrow: { marginStart: -SIZES.BASE / 2 },
  action: { marginEnd: -SIZES.BASE / 2 },
  // In a browser a refresh button stands here too. This end then grows, and the title gets less room.
  end: { justifyContent: 'flex-end', minWidth: 'auto' },
  // A dark disc keeps the arrow visible over any picture of the call.
  disc: {
    marginStart: 0,
    borderRadius: SIZES.TOUCH_TARGET / 2,
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
  },
  // A text of one line is cut off at its line height, so there must be room for the dots under Arabic letters.
  title: {
    fontSize: SIZES.H1,
    lineHeight: 38,
    fontFamily: Theme.FONT_FAMILY_STRONG,
  },
  shadow: { boxShadow: '0 2px 6px rgba(0, 0, 0, 0.2)', zIndex: 1 },
  faded: { opacity: 0.4 },
});
