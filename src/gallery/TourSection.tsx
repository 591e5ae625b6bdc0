/*
 * Shows the tour's tooltip by itself, as a middle step and as the last, and then a real tour of
 * one step that the button starts.
 */
import { Button } from '@/components/Button';
import { TourStep, TourTooltip, useTour } from '@/components/Tour';
import { t } from '@/foundation/i18n';
import { Panel } from './Panel';
import { Section } from './Section';

export function TourSection() {
  const { start } = useTour();
  const text = t('landingScreen:caringForYou');
  // The two still samples belong to no running tour, so their handlers do nothing.
  const tooltip = { currentStep: { text }, onNext() {}, onStop() {} };
  return (
    <Section title="Tour">
      <Panel dark>
        <TourTooltip {...tooltip} isLastStep={false} />
        <TourTooltip {...tooltip} isLastStep />
      </Panel>
      <TourStep row name="sample" order={1} text={text}>
        <Button white text="start" onPress={start} />
      </TourStep>
    </Section>
  );
}
