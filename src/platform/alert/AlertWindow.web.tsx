import { Modal, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { direction } from '../direction';
import type { AlertButton } from './types';

interface AlertWindowProps {
  title: string;
  message?: string;
  buttons?: AlertButton[];
  onChoose: (button: AlertButton) => void;
  onDismiss: () => void;
}

// A phone draws its alerts without the app's texts and theme, so this window uses neither.
const OK: AlertButton = { text: direction.isRTL ? 'حسناً' : 'OK' };
const regular = direction.isRTL ? 'Almarai-Regular' : 'Montserrat-Regular';
const bold = direction.isRTL ? 'Almarai-Bold' : 'Montserrat-Bold';

export function AlertWindow({ title, message, buttons, onChoose, onDismiss }: AlertWindowProps) {
  const choices = buttons?.length ? buttons : [OK];
  const cancel = choices.find(({ style }) => style === 'cancel');
  return (
    <Modal
      transparent
      animationType="fade"
      aria-label={title || message}
      onRequestClose={() => (cancel ? onChoose(cancel) : onDismiss())}
    >
      <View {...direction.rootProps} style={styles.window}>
        <View style={styles.backdrop} onStartShouldSetResponder={() => true} onResponderRelease={onDismiss} />
        <View style={styles.card}>
          {/* eslint-disable-next-line no-restricted-syntax -- browsers speak this role, phones don't */}
          <View role="alert" style={styles.texts}>
            {!!title && <Text style={styles.title}>{title}</Text>}
            {!!message && <Text style={styles.message}>{message}</Text>}
          </View>
          <View style={styles.buttons}>
            {choices.map((button) => (
              <TouchableOpacity
                key={button.text}
                role="button"
                activeOpacity={0.8}
                onPress={() => onChoose(button)}
                style={[
                  styles.button,
                  choices.length === 2 && styles.half,
                  styles[button.style ?? 'default'],
                ]}
              >
                <Text style={[styles.label, button.style === 'cancel' && styles.cancelLabel]}>
                  {button.text}
                </Text>
              </TouchableOpacity>
            ))}
          </View>
        </View>
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  backdrop: { position: 'absolute', inset: 0, backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  card: { width: '80%', maxWidth: 400, padding: 20, gap: 16, borderRadius: 16, backgroundColor: 'white' },
  texts: { gap: 8 },
  title: { fontFamily: bold, fontSize: 18, lineHeight: 26, color: '#1D3557', textAlign: 'center' },
  message: { fontFamily: regular, fontSize: 14, lineHeight: 21, color: '#205072', textAlign: 'center' },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  button: {
    flexGrow: 1,
    minWidth: '45%',
    maxWidth: '100%',
    minHeight: 44,
    paddingHorizontal: 12,
    borderRadius: 22,
    justifyContent: 'center',
  },
  half: { flexBasis: '45%' },
  default: { backgroundColor: '#457C9D' },
  cancel: { borderWidth: 2, borderColor: '#457C9D' },
  destructive: { backgroundColor: '#E63946' },
  label: { fontFamily: bold, fontSize: 14, color: 'white', textAlign: 'center' },
  cancelLabel: { color: '#457C9D' },
});
