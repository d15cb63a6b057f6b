import { useTranslation } from 'react-i18next';
import { NameField } from '#components/name-field/NameField.tsx';
import { CUSTOM_CATEGORY_MAX_CHARACTERS, REGEX_OF_VALID_CUSTOM_CATEGORY_NAME } from '#constants/limits.ts';
import type { FormTexts } from './CategoryForm.tsx';
import type { useCategoryName } from './useCategoryName.ts';

interface CategoryNameFieldProps {
  form: FormTexts;
  categoryName: ReturnType<typeof useCategoryName>;
  autoFocus?: boolean;
  onFocusChange: (isFocused: boolean) => void;
}

export const CategoryNameField = ({ form, categoryName, autoFocus, onFocusChange }: CategoryNameFieldProps) => {
  const { t } = useTranslation();
  const { typed, error, change, clear, judge } = categoryName;
  return (
    <NameField
      label={t(`DMM.customCategories.${form}.name`)}
      value={typed}
      maxLength={CUSTOM_CATEGORY_MAX_CHARACTERS}
      errorMessage={error ? [t(`DMM.customCategories.${form}.${error}`)] : []}
      autoFocus={autoFocus}
      valid={REGEX_OF_VALID_CUSTOM_CATEGORY_NAME}
      onChange={change}
      onClear={clear}
      onFocus={() => onFocusChange(true)}
      onBlur={() => {
        onFocusChange(false);
        judge();
      }}
    />
  );
};
