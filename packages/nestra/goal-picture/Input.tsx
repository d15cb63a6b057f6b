import { Box } from '@component-factory/base';
import { InputTextBlock } from '@component-factory/components';
import { createLook } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';
import { MAX_LENGTH_TEXT_INPUT } from '#constants/formLimits.ts';

interface InputProps {
  newGoalName: string;
  onChangeNewGoalName: (name: string) => void;
}

const useLook = createLook({ tvq: { hideEditIcon: false }, qx: { hideEditIcon: true } });

/** A goal's name. */
export const Input = ({ newGoalName, onChangeNewGoalName }: InputProps) => {
  const { t } = useTranslation();
  const { hideEditIcon } = useLook();
  return (
    <Box sx={{ ph: 's7' }}>
      <InputTextBlock
        testID="nestra-image-name-input"
        size="medium"
        inputMode="text"
        placeholder={t('nestra.newGoal.nameImage.inputPlaceholder')}
        value={newGoalName}
        maxLength={MAX_LENGTH_TEXT_INPUT}
        showCharacterCounter
        showDefaultActionElement={!hideEditIcon}
        onChange={(text = '') => onChangeNewGoalName(text)}
      />
    </Box>
  );
};
