import { Gallery } from './Gallery';
import { EncounterControlsSection } from './EncounterControlsSection';
import { VoiceCallSection } from './VoiceCallSection';

/** For developers: the shared components, and those of the features that no screen shows. */
export const ComponentsPage = () => (
  <Gallery>
    <EncounterControlsSection />
    <VoiceCallSection />
  </Gallery>
);
