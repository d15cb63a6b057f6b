import { Box, Image } from '@component-factory/base';
import { Button, ComposableTypography, InputTextBlock, Typography } from '@component-factory/components';
import { Retry } from '@component-factory/icons/aurelle';
import { ConfirmationOperation, ContinueButton, DrawerScroller } from '@vantor/core/screen-kit';
import { sample } from 'es-toolkit';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { MAX_LENGTH_TEXT_INPUT } from '#constants/formLimits.ts';

/** Another name than the present one; none when there is no other. */
export const drawSuggestion = (suggestions: readonly string[], name = ''): string =>
  sample(suggestions.filter((suggestion) => suggestion !== name)) ?? '';

interface NamingFormProps {
  initialName: string;
  suggestions: readonly string[];
  imageUrl?: string;
  /** The name is being used. */
  isRunning: boolean;
  onSuggest: (name: string) => void;
  onContinue: (name: string) => void;
}

/** Asks for a name, and proposes some. */
export const NamingForm = ({ initialName, suggestions, imageUrl, isRunning, onSuggest, onContinue }: NamingFormProps) => {
  const { t } = useTranslation();
  const [name, setName] = useState(initialName);
  const suggest = () => {
    const suggestion = drawSuggestion(suggestions, name);
    setName(suggestion);
    onSuggest(suggestion);
  };
  return (
    <DrawerScroller>
      <Box styles={{ flexDirection: 'column', alignItems: 'center' }} sx={{ ph: 's7', gap: 's6' }}>
        <ComposableTypography
          text={t('nestra.newGoal.decideLater.personalizationTitle')}
          textAlign="center"
          baseProps={{ appearance: 'headline-75-04' }}
          tags={{ b: { appearance: 'headline-75-02' } }}
        />
        <Typography appearance="body-100-02" textAlign="center">
          {t('nestra.newGoal.decideLater.personalizationText')}
        </Typography>
        <Box styles={{ width: 120, height: 120, overflow: 'hidden' }} sx={{ br: 'xxxSmall', bg: 'color_01.80' }}>
          <Image source={imageUrl} resizeMode="cover" />
        </Box>
        <InputTextBlock
          testID="nestra-personalization-drawer-input"
          name={t('nestra.newGoal.nameImage.inputPlaceholder')}
          size="medium"
          inputMode="text"
          placeholder={suggestions[0] ?? t('nestra.newGoal.nameImage.inputPlaceholder')}
          value={name}
          editable={!isRunning}
          maxLength={MAX_LENGTH_TEXT_INPUT}
          showCharacterCounter
          onChange={setName}
        />
        {suggestions.length > 0 && (
          <Button size="small" appearance="outline" leftIcon={{ source: Retry.Outline }} disabled={isRunning} onPress={suggest}>
            {t('nestra.newGoal.decideLater.otherOptions')}
          </Button>
        )}
      </Box>
      <Box styles={{ flexGrow: 1, alignItems: 'flex-end' }}>
        <ContinueButton
          button={{
            testID: 'nestra-personalization-drawer-continue-button',
            state: isRunning ? ConfirmationOperation.loading : undefined,
            disabled: !name.trim() || name.length > MAX_LENGTH_TEXT_INPUT,
            onPress: () => onContinue(name),
          }}
        />
      </Box>
    </DrawerScroller>
  );
};
