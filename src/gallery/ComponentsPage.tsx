import { Gallery } from './Gallery';
import { EncounterControlsSection } from './EncounterControlsSection';
import { VoiceCallSection } from './VoiceCallSection';

/** For developers: the shared components, the control bars of a call, and the dialog for a voice call. */
export const ComponentsPage = () => (
  <Gallery>
    <EncounterControlsSection />
    <VoiceCallSection />
  </Gallery>
);
