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
import { languageNames } from '../rules/languageNames';

interface AccountSettingsProps extends AccountSettingsForm {
  navigation: Pick<Navigation, 'navigate'>;
}

export function AccountSettings(props: AccountSettingsProps) {
  const { smsNotifications, emailNotifications, lang, isLoadingUpdateProfile, navigation } = props;
  const [deleteAccountModalVisible, setDeleteAccountModalVisible] = useState(false);
  const toggleDeleteAccountModalVisible = () => setDeleteAccountModalVisible(!deleteAccountModalVisible);

  if (!lang) return props.loadFailed ? <ErrorBlock onRefresh={props.reload} /> : <LoadingAnimation />;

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
        onPress={() => props.setSmsNotifications(!smsNotifications)}
      />
      <AccountSettingRow
        icon="envelope"
        label={t('settingsScreen:emailNotification')}
        on={emailNotifications}
        onPress={() => props.setEmailNotifications(!emailNotifications)}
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
        onPress={toggleDeleteAccountModalVisible}
      />
      <Block
        row
        space="evenly"
        role="radiogroup"
        aria-label={t('Language:chooseLang')}
        style={styles.languages}
      >
        {(['en', 'ar'] as const).map((code) => (
          <Radio
            key={code}
            label={languageNames[code]}
            labelStyle={{ fontFamily: FONTS[code].regular }}
            checkValue={code === lang}
            disabled={code !== lang}
            onChange={() => props.setLang(code)}
          />
        ))}
      </Block>
      <Button
        main
        primary
        text={t('settingsScreen:save')}
        loading={isLoadingUpdateProfile}
        disabled={isLoadingUpdateProfile}
        onPress={props.handleUpdateAccount}
      />
      <MessageModal
        visible={deleteAccountModalVisible}
        // The title ends with ":(", which must not be alone on a line.
        title={t('accountSettings:sorryToSeeYouGo').replace(' :', '\u00a0:')}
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
