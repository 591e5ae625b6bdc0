import { useState } from 'react';
import { Button } from '@/components/Button';
import { Section } from './Section';
import { VoiceCallModal } from '@/features/voiceCalls/shared/VoiceCallModal';

/** Works only while a doctor is signed in: the server lends nobody else a number to call from. */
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
