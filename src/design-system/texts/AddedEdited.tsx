import { Text } from '../kit/Text';

interface AddedEditedProps {
  /** Dates that are already formatted for the reader. */
  createdAt?: string;
  updatedAt?: string;
  center?: boolean;
}

/** When something was made and last changed. */
export function AddedEdited({ createdAt, updatedAt, center = true }: AddedEditedProps) {
  const stamps = [createdAt && `➕ ${createdAt}`, updatedAt && `✏️ ${updatedAt}`];
  return (
    <Text type="text90R" italic color="$textNeutral" center={center}>
      {stamps.filter(Boolean).join(', ')}
    </Text>
  );
}
