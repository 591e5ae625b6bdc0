/*
 * Shows the tabs with three pages and with two, in different styles. The set of three extends the
 * set of two, and a sample can replace a shared prop by naming it after the spread, as the last
 * one does with its two titles.
 */
import { Tabs } from '@/components/Tabs';
import { Text } from '@/components/Text';
import { t } from '@/foundation/i18n';
import { Section } from './Section';

// Makes the tabs as high as their content. On a screen they fill the page.
const fitted = { flexBasis: 'auto', paddingHorizontal: 0, paddingTop: 0 } as const;
const body = (text: string) => (
  <Text h4 center>
    {text}
  </Text>
);

export function TabsSection() {
  const two = {
    tabOneText: t('tabs:today'),
    tabTwoText: t('tabs:upComing'),
    tabOneComponent: body('1'),
    tabTwoComponent: body('2'),
    style: fitted,
    bodyStyle: { flexBasis: 'auto' } as const,
  };
  // `two` has no third text or component, so its sample shows what the tabs do without them.
  const three = { ...two, tabThreeText: t('tabs:history'), tabThreeComponent: body('3') };
  return (
    <Section title="Tabs">
      <Tabs {...three} isActive={2} />
      <Tabs {...three} outline />
      <Tabs {...two} secondary tabOneText={t('Menu:labs')} tabTwoText={t('Requisition:otherDiagnostic')} />
    </Section>
  );
}
