import { Box } from '@component-factory/base';
import { AlertSimple, Typography } from '@component-factory/components';
import { ConfirmationOperation, DebounceButton } from '@vantor/core/screen-kit';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useGetMappingTypography } from '#components/amounts/useGetMappingTypography.ts';
import { BUTTON_SIZE } from '#components/button-app/ButtonApp.tsx';
import { isExistingTag } from '../isExistingTag.ts';
import { TagInputField } from '../TagInputField.tsx';

interface NewTagFormProps {
  /** Those that there are, as names by id. */
  tags: Readonly<Record<string, string>>;
  isCreating: boolean;
  onChange: (newTag: string) => void;
  onCreate: (newTag: string) => void;
}

/** Asks for the name of a new tag. */
export const NewTagForm = ({ tags, isCreating, onChange, onCreate }: NewTagFormProps) => {
  const { t } = useTranslation();
  const typography = useGetMappingTypography();
  const [newTag, setNewTag] = useState('');
  const [isSent, setIsSent] = useState(false);
  const isTaken = !isSent && isExistingTag(tags, newTag);
  const change = (text: string) => {
    setNewTag(text);
    setIsSent(false);
    onChange(text);
  };
  const create = () => {
    setIsSent(true);
    onCreate(newTag);
  };
  return (
    <Box styles={{ flexDirection: 'column', flex: 1, justifyContent: 'space-between' }} sx={{ ph: 's7', pb: 's7', gap: 's5' }}>
      <Box styles={{ flexDirection: 'column' }} sx={{ gap: 's6' }}>
        <Typography appearance={typography['subtitle-100-04']}>{t('DMM.tags.createNewTagTitle')}</Typography>
        <TagInputField newTag={newTag} onChange={change} />
        {isTaken && <AlertSimple severity="warning" text={t('DMM.tags.createTagWarning')} />}
      </Box>
      <Box styles={{ justifyContent: 'center' }}>
        <DebounceButton
          fixedWidth
          size={BUTTON_SIZE}
          disabled={!newTag.trim() || isTaken}
          operationStatus={isCreating ? ConfirmationOperation.loading : undefined}
          onPress={create}
        >
          {t('DMM.tags.create')}
        </DebounceButton>
      </Box>
    </Box>
  );
};
