/*
 * Connects the support cards to their actions: two come from the support chat hook, the third
 * opens the website, and the page scrolls around them.
 */
import { StyleSheet } from 'react-native';
import { GlobalWrapper } from '@/components/GlobalWrapper';
import { ServiceConfig } from '@/foundation/config/ServiceConfig';
import { SIZES } from '@/foundation/theme';
import { openLink } from '@/platform/links';
import { useSupportChat } from '../shared/useSupportChat';
import { Help } from './Help';

/**
 * Needs nothing from a render, so it stands outside the component and stays the same function.
 */
const openWeb = () => openLink(`${ServiceConfig.WEBSITE_URL}/landing?loginPopUp=yes`);

export function HelpScreen() {
  const { openFAQs, openChat } = useSupportChat();
  return (
    <GlobalWrapper scroll style={styles.page}>
      <Help {...{ openFAQs, openChat, openWeb }} />
    </GlobalWrapper>
  );
}

const styles = StyleSheet.create({ page: { gap: SIZES.BASE } });
