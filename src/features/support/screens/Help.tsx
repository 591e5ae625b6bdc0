/*
 * Draws three support cards one below the other, for the questions, the chat and the website. Each
 * card hands its press straight to a callback from the props, so this component needs no store,
 * network or chat of its own.
 */
import { StyleSheet } from 'react-native';
import { Icon } from '@/components/Icon';
import { IconTextCard } from '@/components/IconTextCard';
import { Illustration } from '@/components/Illustration';
import { t } from '@/foundation/i18n';
import { SIZES } from '@/foundation/theme';

interface HelpProps {
  openFAQs: () => void;
  openChat: () => void;
  openWeb: () => void;
}

export function Help({ openFAQs, openChat, openWeb }: HelpProps) {
  // Spread first into each card, so that a prop written after it wins over the shared look.
  const look = { row: true, left: true, style: styles.card, iconContainerStyle: styles.disc };
  return (
    <>
      <IconTextCard
        {...look}
        icon={<Icon name="question" size={32} />}
        text={t('Menu:FAQs')}
        onPress={openFAQs}
      />
      <IconTextCard
        {...look}
        icon={<Icon name="chat" size={32} />}
        text={t('Menu:chat')}
        onPress={openChat}
      />
      <IconTextCard
        {...look}
        icon={<Illustration name="logo" width={40} height={40} />}
        text={t('loginScreen:redirectWeb')}
        numberOfLines={3}
        textStyle={styles.sentence}
        onPress={openWeb}
      />
    </>
  );
}

/**
 * The cards take their natural height instead of sharing out the page, but never less than 5.5
 * times the base size.
 */
const styles = StyleSheet.create({
  card: { flexGrow: 0, flexBasis: 'auto', minHeight: SIZES.BASE * 5.5, marginVertical: 0 },
  disc: { width: 56, height: 56 },
  sentence: { fontSize: SIZES.H4 },
});
