import { useTranslation } from 'react-i18next';
import { NameField } from '#components/name-field/NameField.tsx';
import { REGEX_OF_VALID_TAG, TAG_MAX_CHARACTERS } from '#constants/limits.ts';

interface TagInputFieldProps {
  newTag: string;
  /** Only told of what a tag can be called. */
  onChange: (newTag: string) => void;
  onBlur?: () => void;
  onSubmit?: () => void;
}

/** Asks for a tag's name, from the start. */
export const TagInputField = ({ newTag, onChange, ...events }: TagInputFieldProps) => {
  const { t } = useTranslation();
  return (
    <NameField
      {...events}
      autoFocus
      label={t('DMM.tags.createNewTagLabel')}
      value={newTag}
      maxLength={TAG_MAX_CHARACTERS}
      valid={REGEX_OF_VALID_TAG}
      onChange={(text) => text.length <= TAG_MAX_CHARACTERS && onChange(text)}
      onClear={() => onChange('')}
    />
  );
};
