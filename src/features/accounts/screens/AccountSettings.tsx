import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Block } from '@/components/Block';
import { Button } from '@/components/Button';
import { Error as ErrorBlock } from '@/components/Error';
import { LoadingAnimation } from '@/components/LoadingAnimation';
import { MessageModal } from '@/components/MessageModal';
import { Radio } from '@/components/Radio';
import { t } from '@/foundation/i18n';
import type { Navigation } from '@/foundation/routes';
import { COLORS, FONTS, SIZES } from '@/foundation/theme';
import { AccountSettingRow } from '../components/AccountSettingRow';
import type { AccountSettingsForm } from '../hooks/useAccountSettings';
import { languageNames } from '../languageNames';

interface AccountSettingsProps extends AccountSettingsForm {
  navigation: Pick<Navigation, 'navigate'>;
}

export function AccountSettings(props: AccountSettingsProps) {
  const { values, change, handleUpdateAccount, saving, loadFailed, reload, navigation } = props;
  const [deleteAccountModalVisible, setDeleteAccountModalVisible] = useState(false);

  if (!values) return loadFailed ? <ErrorBlock onRefresh={reload} /> : <LoadingAnimation />;
  const { smsNotifications, emailNotifications, langKey } = values;

  function goToSupport() {
    navigation.navigate('Help');
    setDeleteAccountModalVisible(false);
  }

  return (
    <Block style={styles.card}>
      <AccountSettingRow
        icon="bell"
        label={t('settingsScreen:pushNotification')}
        on={smsNotifications}
        onPress={() => change({ smsNotifications: !smsNotifications })}
      />
      <AccountSettingRow
        icon="envelope"
        label={t('settingsScreen:emailNotification')}
        on={emailNotifications}
        onPress={() => change({ emailNotifications: !emailNotifications })}
      />
      <AccountSettingRow
        arrow
        icon="key"
        label={t('settingsScreen:changePassword')}
        onPress={() => navigation.navigate('ChangePassword')}
      />
      <AccountSettingRow
        arrow
        icon="phone"
        label={t('settingsScreen:changePhoneNumber')}
        onPress={() => navigation.navigate('ChangePhoneNumber')}
      />
      <AccountSettingRow
        icon="bin"
        label={t('settingsScreen:deleteAccount')}
        onPress={() => setDeleteAccountModalVisible(true)}
      />
      <Block
        row
        space="evenly"
        role="radiogroup"
        aria-label={t('Language:chooseLang')}
        style={styles.languages}
      >
        {(['en', 'ar'] as const).map((lang) => (
          <Radio
            key={lang}
            label={languageNames[lang]}
            labelStyle={{ fontFamily: FONTS[lang].regular }}
            checkValue={lang === langKey}
            disabled={lang !== langKey}
            onChange={() => change({ langKey: lang })}
          />
        ))}
      </Block>
      <Button
        main
        primary
        text={t('settingsScreen:save')}
        loading={saving}
        disabled={saving}
        onPress={handleUpdateAccount}
      />
      <MessageModal
        visible={deleteAccountModalVisible}
        title={t('accountSettings:sorryToSeeYouGo')}
        content={t('accountSettings:contactCustomerSupport')}
        acceptButton={t('Alert:ok')}
        acceptButtonAction={goToSupport}
        acceptButtonStyle={styles.accept}
        cancelButton={t('registerScreen:dismiss')}
        cancelButtonAction={() => setDeleteAccountModalVisible(false)}
      />
    </Block>
  );
}

const styles = StyleSheet.create({
  card: {
    padding: SIZES.BASE,
    paddingTop: SIZES.BASE / 4,
    marginBottom: SIZES.BASE,
    borderRadius: SIZES.BORDER_RADIUS_ACCORDION,
    backgroundColor: COLORS.WHITE,
  },
  languages: { paddingVertical: SIZES.BASE },
  accept: { backgroundColor: COLORS.PRIMARY },
});
