import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconButton } from '@/components/IconButton';
import { Input } from '@/components/Input';
import { Text } from '@/components/Text';
import { withComparisonsKept } from '@/components/TypedText/directionOf';
import type { FieldHandle } from '@/foundation/forms/FieldHandle';
import { t } from '@/foundation/i18n';
import { SIZES } from '@/foundation/theme';
import type { Note } from '@/features/clinicalNotes/shared/useNote';

interface CardTextFieldProps {
  title: string;
  placeholder: string;
  note: Note;
}

/**
 * A text on the patient card. It is read-only until its pencil is pressed, so that no word is changed by
 * accident.
 */
export function CardTextField({ title, placeholder, note }: CardTextFieldProps) {
  const field = useRef<FieldHandle>(null);
  const [isEditable, setIsEditable] = useState(false);

  function unlock() {
    setIsEditable(true);
    // The field can take the focus only once it is editable.
    requestAnimationFrame(() => field.current?.focus());
  }

  return (
    <View>
      <View style={styles.heading}>
        <Text h3 bold ternary role="heading">
          {title}
        </Text>
        <IconButton
          name="pencil"
          size={20}
          label={`${t('healthRecords:edit')}: ${title}`}
          onPress={unlock}
          style={styles.pencil}
        />
      </View>
      <Input
        ref={field}
        multiline
        height={SIZES.BASE * 7}
        accessibilityLabel={title}
        placeholder={placeholder}
        editable={isEditable}
        value={isEditable ? note.plainText : withComparisonsKept(note.plainText)}
        onChangeText={note.writePlain}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  // The pencil itself, not its wider target, lines up with the edge of the field.
  pencil: { marginEnd: -12 },
  heading: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
