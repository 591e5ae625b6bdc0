import { useNavigation } from '@react-navigation/native';
import { Header } from '@/components/Header';
import { useOwnProfile } from '@/features/profiles/shared/useOwnProfile';
import { failureText } from '@/foundation/api';
import { t } from '@/foundation/i18n';
import type { Navigation } from '@/foundation/routes';
import { useAppSelector } from '@/store/useAppSelector';
import { useRead } from '@/store/useRead';
import { useTargetGroup } from '../hooks/useTargetGroup';
import { offers } from '../state/banners';
import { OfferList } from './OfferList';

/** The page of offers. The home page has usually read them already. */
export function OffersScreen() {
  const navigation = useNavigation<Navigation>();
  const role = useAppSelector((state) => state.LoginReducer.userRole);
  const profile = useOwnProfile();
  const group = useTargetGroup(profile.data, role);
  const read = useRead(offers, (state) => state.BannersReducer, group, { when: 'missing' });
  // Without the profile we do not know whose offers to ask for, so the page shows how that read goes.
  const { loading, failed, failure, reload } = profile.data ? read : profile;

  return (
    <>
      <Header back title={t('titles:offers')} navigation={navigation} />
      <OfferList
        offers={read.data ?? []}
        loading={loading}
        failure={failed ? failureText(failure) : undefined}
        getAllBanners={reload}
        navigation={navigation}
      />
    </>
  );
}
