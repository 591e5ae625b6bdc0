import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { TOUR_DELAY_MS, TourProvider, useTour } from '@/components/Tour';
import { setIsAppFirstTimeOpen } from '@/features/accounts/state/sessionActions';
import { Translator } from '@/foundation/i18n';
import { COLORS, globalStyles } from '@/foundation/theme';
import { useAppSelector } from '@/store/useAppSelector';
import { AccountStack } from '../stacks/AccountStack';
import { rememberFirstOpen } from '../startUp/firstOpen';
import { bookingTab, helpTab } from './commonTabs';
import type { Tab } from './Tab';
import { Tabs } from './Tabs';

const tourTexts = Translator.select({
  ltr: { book: 'Click here to know more about Vireta services', help: 'Click here for Help' },
  rtl: { book: 'اضغط هنا للتعرّف على خدمات فيريتا', help: 'اضغط هنا للمساعدة' },
});

const tabs: Tab[] = [
  {
    name: 'Account',
    content: AccountStack,
    label: 'settingsScreen:account',
    icon: 'user',
    page: COLORS.WHITE,
  },
  { ...bookingTab, tourStep: { name: 'Book', order: 1, text: tourTexts.book } },
  { ...helpTab, tourStep: { name: 'Help', order: 2, text: tourTexts.help } },
];

function TouredTabs() {
  const dispatch = useDispatch();
  const { start } = useTour();
  const tourWanted = useAppSelector((state) => state.LoginReducer.isFirstTimeAppOpen);

  useEffect(() => {
    if (!tourWanted) return;
    const timer = setTimeout(() => {
      start();
      dispatch(setIsAppFirstTimeOpen(false));
      rememberFirstOpen();
    }, TOUR_DELAY_MS);
    return () => clearTimeout(timer);
  }, [dispatch, start, tourWanted]);

  return <Tabs lazy tabs={tabs} barStyle={globalStyles.tabBarStyleNonAuth} />;
}

export function GuestTabs() {
  return (
    <TourProvider>
      <TouredTabs />
    </TourProvider>
  );
}
