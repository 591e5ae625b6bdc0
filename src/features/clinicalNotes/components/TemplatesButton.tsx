import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { Button } from '@/components/Button';
import { Illustration } from '@/components/Illustration';
import { MessageModal } from '@/components/MessageModal';
import { t, type TranslationKey } from '@/foundation/i18n';

const NOTICE_MS = 3000;

/** Templates don't exist yet: the button only says that they are being built. */
export function TemplatesButton({ label }: { label: TranslationKey }) {
  const [isTelling, setIsTelling] = useState(false);
  useEffect(() => {
    if (!isTelling) return;
    const timer = setTimeout(() => setIsTelling(false), NOTICE_MS);
    return () => clearTimeout(timer);
  }, [isTelling]);

  return (
    <View>
      <Button white soonIcon text={t(label)} onPress={() => setIsTelling(true)} />
      <MessageModal
        visible={isTelling}
        image={<Illustration name="underConstruction" />}
        content={t('Requisition:underConstruction')}
      />
    </View>
  );
}
