import { useState } from 'react';
import { Button } from '@/components/Button';
import { Section } from './Section';
import { VoiceCallModal } from '@/features/voiceCalls/shared/VoiceCallModal';

/** A call borrows a voice line, so a doctor must be signed in. */
export function VoiceCallSection() {
  const [visible, setVisible] = useState(false);
  const [phone, setPhone] = useState('0912345678');
  return (
    <Section title="VoiceCallModal">
      <Button white text="VoiceCallModal" onPress={() => setVisible(true)} />
      <VoiceCallModal visible={visible} onHide={() => setVisible(false)} phone={phone} setPhone={setPhone} />
    </Section>
  );
}
