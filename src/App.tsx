import { Provider } from 'react-redux';
import { Block } from '@/components/Block';
import { Icon } from '@/components/Icon';
import { Illustration } from '@/components/Illustration';
import { Text } from '@/components/Text';
import { t } from '@/foundation/i18n';
import { installFonts } from '@/platform/fonts';
import { store } from '@/store/store';

installFonts();

export function App() {
  return (
    <Provider store={store}>
      <Block style={{ marginStart: 60 }}>
        <Icon name="backArrow" />
        <Illustration name="oops" />
        <Text h2 bold>
          {t('landingScreen:caringForYou')}
        </Text>
        <Text h4>Latin</Text>
      </Block>
    </Provider>
  );
}
