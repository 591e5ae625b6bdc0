import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import type { UnknownAction } from 'redux';
import { globalStyles } from '@/foundation/theme';
import { useLocationAndRate } from '@/store/useLocationAndRate';
import type { Tab } from './Tab';
import { Tabs } from './Tabs';

/** The tabs of a signed-in user. Until the home screens exist, it asks for what they will ask for. */
export function Dashboard({ tabs, fetchProfile }: { tabs: Tab[]; fetchProfile: () => UnknownAction }) {
  const dispatch = useDispatch();
  useLocationAndRate();
  useEffect(() => void dispatch(fetchProfile()), [dispatch, fetchProfile]);
  return <Tabs tabs={tabs} barStyle={globalStyles.tabBarStyle} />;
}
