import { Button } from '@/components/Button';
import { Icon } from '@/components/Icon';
import { t } from '@/foundation/i18n';
import { COLORS } from '@/foundation/theme';

export const JoinButton = ({ main, onPress }: { main?: boolean; onPress: () => void }) => (
  <Button
    main={main}
    green
    left={<Icon name="video" color={COLORS.TEXT_TERNARY} />}
    text={t('appointmentCard:joinCall')}
    onPress={onPress}
  />
);
