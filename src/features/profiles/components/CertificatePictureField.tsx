import { useState } from 'react';
import { ActivityIndicator, Image, StyleSheet, View } from 'react-native';
import { Button } from '@/components/Button';
import { ErrorText } from '@/components/ErrorText';
import { openFile } from '@/components/FileList/openFile';
import { Icon } from '@/components/Icon';
import { IconButton } from '@/components/IconButton';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { t } from '@/foundation/i18n';
import { card, COLORS, SIZES } from '@/foundation/theme';
import { showToast } from '@/foundation/toast/toastState';
import type { CertificatePicture } from '../hooks/useCertificateForm';
import { CertificationImageModal } from './CertificationImageModal';

interface CertificatePictureFieldProps {
  value: CertificatePicture | null;
  onChange: (picture: CertificatePicture | null) => void;
  error?: string;
  locked: boolean;
}

const open = ({ path, file }: CertificatePicture) =>
  openFile(file ? { uri: path, type: file.type } : { url: path });

export function CertificatePictureField({ value, onChange, error, locked }: CertificatePictureFieldProps) {
  const [isChoosing, setIsChoosing] = useState(false);
  const [loadedPath, setLoadedPath] = useState<string>();

  function take(file: File, path: string) {
    setIsChoosing(false);
    onChange({ file, path });
  }

  return (
    <View style={styles.field}>
      <View>
        <Button
          white
          left={<Icon name="attach" />}
          text={t('healthRecords:attachFile')}
          disabled={locked}
          onPress={() =>
            value ? showToast('error', t('professionalProfile:errorFile')) : setIsChoosing(true)
          }
        />
        <ErrorText error={error} about={t('healthRecords:attachFile')} />
      </View>
      {value && (
        <View style={styles.preview}>
          <View aria-hidden style={styles.thumbnail}>
            {loadedPath !== value.path && (
              <ActivityIndicator color={COLORS.PRIMARY} style={StyleSheet.absoluteFill} />
            )}
            <Image
              source={{ uri: value.path }}
              resizeMode="contain"
              onLoadEnd={() => setLoadedPath(value.path)}
              style={StyleSheet.absoluteFill}
            />
          </View>
          <Touchable role="button" onPress={() => open(value)} style={styles.open}>
            <Icon name="eye" />
            <Text h4 bold color={COLORS.PRIMARY}>
              {t('professionalProfile:preview')}
            </Text>
          </Touchable>
          <IconButton
            name="bin"
            color={locked ? COLORS.MUTED : COLORS.RED}
            label={t('professionalProfile:removePicture')}
            disabled={locked}
            onPress={() => onChange(null)}
          />
        </View>
      )}
      {isChoosing && (
        <CertificationImageModal visible onHide={() => setIsChoosing(false)} handleUploadImage={take} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  field: { gap: SIZES.BASE, marginTop: SIZES.BASE / 2 },
  preview: { ...card, flexDirection: 'row', alignItems: 'center', gap: SIZES.BASE },
  thumbnail: {
    width: 65,
    height: 65,
    borderRadius: 65 / 2,
    overflow: 'hidden',
    backgroundColor: COLORS.BODY,
  },
  open: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SIZES.BASE / 2,
    minHeight: SIZES.TOUCH_TARGET,
  },
});
