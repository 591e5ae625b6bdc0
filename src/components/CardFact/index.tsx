import { Text } from '../Text';

/** "Label: value" on a white card, or nothing without a value. */
export function CardFact({ label, value }: { label: string; value?: string | number | null }) {
  if (value == null || value === '') return null;
  return (
    <Text h4 secondary left>
      {label}:{' '}
      <Text h4 bold>
        {value}
      </Text>
    </Text>
  );
}
