/*
 * Shows the search field with different icons, texts and placeholders. All the samples are
 * controlled by one value, so typing in one fills the others too.
 */
import { useState } from 'react';
import { Icon } from '@/components/Icon';
import { Search } from '@/components/Search';
import { t } from '@/foundation/i18n';
import { COLORS, SIZES } from '@/foundation/theme';
import { Section } from './Section';

const strip = {
  paddingHorizontal: SIZES.BASE / 2,
  borderRadius: SIZES.CARD_ROUNDED,
  backgroundColor: COLORS.WHITE,
};

export function SearchSection() {
  const [value, onChangeText] = useState('');
  // The state setter is named `onChangeText` so that it can be spread as that prop. Each sample's
  // own props follow the spread and would win over a shared one.
  const shared = { value, onChangeText, style: strip };
  return (
    <Section title="Search">
      <Search {...shared} />
      <Search {...shared} rightIcon={<Icon name="filter" />} />
      <Search {...shared} rightIcon={<Icon name="help" />} rightText={t('loginScreen:help')} />
      <Search {...shared} rightIcon={<Icon name="help" />} rightIconLoading />
      <Search {...shared} filterBtn={false} placeholder={t('Generic:searchHere')} />
    </Section>
  );
}
