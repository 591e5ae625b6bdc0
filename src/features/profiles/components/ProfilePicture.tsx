import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Avatar } from '@/components/Avatar';
import { IconButton } from '@/components/IconButton';
import { ProfileImgModal } from '@/components/ProfileImgModal';
import { Text } from '@/components/Text';
import { fullName } from '@/foundation/format/fullName';
import { t } from '@/foundation/i18n';
import { card, COLORS, SIZES } from '@/foundation/theme';
import type { Profile } from '@/records';
import type { PictureActions } from '../hooks/useProfilePicture';

interface ProfilePictureProps {
  profile: Profile;
  picture: PictureActions;
  locked: boolean;
}

const spinner = (label: string) => (
  <ActivityIndicator aria-label={label} color={COLORS.PRIMARY} style={styles.disc} />
);

/** The picture or the initials, the buttons that change and remove it, and a doctor's title. */
export function ProfilePicture({ profile, picture, locked }: ProfilePictureProps) {
  const [isChoosing, setIsChoosing] = useState(false);
  const canRemove = !locked && !!profile.user.imageUrl;

  function upload(imageBlob: File) {
    setIsChoosing(false);
    picture.upload({ imageBlob, entityId: profile.id });
  }

  return (
    <View style={styles.card}>
      <Avatar name={fullName(profile)} uri={profile.user.imageUrl} size={124} />
      <View style={styles.buttons}>
        {picture.isUploading ? (
          spinner(t('settingsScreen:saving'))
        ) : (
          <IconButton
            name="pencil"
            color={locked ? COLORS.MUTED : COLORS.PRIMARY}
            label={t('settingsScreen:changePicture')}
            disabled={locked}
            onPress={() => setIsChoosing(true)}
            style={styles.disc}
          />
        )}
        {picture.isRemoving ? (
          spinner(t('settingsScreen:saving'))
        ) : (
          <IconButton
            name="bin"
            color={canRemove ? COLORS.RED : COLORS.MUTED}
            label={t('settingsScreen:removePicture')}
            disabled={!canRemove}
            onPress={picture.confirmRemoval}
            style={styles.disc}
          />
        )}
      </View>
      {'title' in profile && !!profile.title && (
        <Text h3 bold center color={COLORS.PRIMARY}>
          {profile.title}
        </Text>
      )}
      {isChoosing && (
        <ProfileImgModal visible onHide={() => setIsChoosing(false)} handleUploadImage={upload} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { ...card, alignItems: 'center', gap: SIZES.BASE * 0.75, marginBottom: SIZES.INPUT_MARGIN_BOTTOM },
  buttons: { flexDirection: 'row', gap: SIZES.BASE },
  disc: {
    width: SIZES.TOUCH_TARGET,
    height: SIZES.TOUCH_TARGET,
    borderRadius: SIZES.TOUCH_TARGET / 2,
    backgroundColor: COLORS.BODY,
  },
});
