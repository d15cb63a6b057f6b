import { Box } from '@component-factory/base';
import { ContinueButton } from '#screen-kit/buttons/index.ts';
import { useFormContext } from './FormProvider.tsx';
import type { FormState } from './formReducer.ts';
import { useFormStylesheet } from './useFormStylesheet.ts';

type FormSubmitButtonProps = { buttonConfirmTitle: string; onSubmit?: (formData: FormState['formData']) => void };

/** Waits until the form around is complete, and hands over its answers. */
export const FormSubmitButton = ({ buttonConfirmTitle, onSubmit }: FormSubmitButtonProps) => {
  const submitted = useFormContext(({ state }) => state?.submitted);
  const formData = useFormContext(({ state }) => state?.formData);
  const button = {
    children: buttonConfirmTitle,
    testID: 'nestra-deciderlater-submit-button',
    disabled: !submitted,
    onPress: () => formData && onSubmit?.(formData),
  };
  return (
    <Box styles={useFormStylesheet().button}>
      <ContinueButton bottomSpacing={0} button={button} />
    </Box>
  );
};
