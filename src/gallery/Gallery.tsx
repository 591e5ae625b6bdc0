/*
 * Stacks the sections in one scrolling page, under a button that turns the text direction round
 * and restarts the app. A section gets no props and keeps what state it needs itself, so sections
 * can be moved or removed independently. A page may add its own sections as children, which come
 * last.
 */
import type { ReactNode } from 'react';
import { Block } from '@/components/Block';
import { Button } from '@/components/Button';
import { GlobalWrapper } from '@/components/GlobalWrapper';
import { isRTL, t } from '@/foundation/i18n';
import { COLORS, SIZES } from '@/foundation/theme';
import { device } from '@/platform/device';
import { direction } from '@/platform/direction';
import { ButtonSection } from './ButtonSection';
import { ChoiceSection } from './ChoiceSection';
import { FieldSection } from './FieldSection';
import { FrameSections } from './FrameSections';
import { PhoneSection } from './PhoneSection';
import { PickerSection } from './PickerSection';
import { SearchSection } from './SearchSection';
import { SignSection } from './SignSection';
import { TabsSection } from './TabsSection';
import { TextSection } from './TextSection';

// Only the direction changes, which decides the language at the start. The language that the app has stored stays.
function switchLanguage() {
  // Must come before the restart. `isRTL` is the direction in use, so its opposite is forced:
  // `false` when the app runs in Arabic.
  direction.force(!isRTL);
  // Needed because constants such as the fonts in `Theme` are chosen from `isRTL` once, when their
  // module loads.
  device.restartApp();
}

/** For developers: most shared components, in each of their states. */
export function Gallery({ children }: { children?: ReactNode }) {
  return (
    <Block flex backgroundColor={COLORS.BODY}>
      <GlobalWrapper scroll>
        <Block row style={{ marginBottom: SIZES.BASE * 1.5 }}>
          <Button white text={t('settingsScreen:changeLanguage')} onPress={switchLanguage} />
        </Block>
        <ButtonSection />
        <FieldSection />
        <PhoneSection />
        <ChoiceSection />
        <TabsSection />
        <SearchSection />
        <PickerSection />
        <TextSection />
        <SignSection />
        <FrameSections />
        {children}
      </GlobalWrapper>
    </Block>
  );
}
