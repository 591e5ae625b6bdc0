import { Block } from '@/components/Block';
import { Button } from '@/components/Button';
import { Dialog } from '@/components/Dialog';
import { Text } from '@/components/Text';
import { t, type TranslationKey } from '@/foundation/i18n';
import { SIZES } from '@/foundation/theme';

type Way = [label: TranslationKey, onPress: () => void];

interface TwoWayNoticeProps {
  visible: boolean;
  text: TranslationKey;
  ways: [Way, Way];
  onDismiss?: () => void;
}

export function TwoWayNotice({ visible, text, ways, onDismiss }: TwoWayNoticeProps) {
  return (
    <Dialog visible={visible} label={t(text)} onDismiss={onDismiss} contentStyle={{ gap: SIZES.BASE * 1.5 }}>
      <Text h3 center>
        {t(text)}
      </Text>
      <Block row space="between">
        {ways.map(([label, onPress]) => (
          <Button key={label} primary width="45%" text={t(label)} onPress={onPress} />
        ))}
      </Block>
    </Dialog>
  );
}
