import { Box } from '@component-factory/base';
import { Button, type ButtonProps, Typography, type TypographyProps } from '@component-factory/components';
import { withMultiApp } from '#screen-kit/brand/index.ts';
import { BUTTON_ROW, CustomModalBase } from './CustomModalBase.tsx';
import type { CustomModalProps, ModalButton } from './types.ts';

type SecondaryButtonProps = Pick<ButtonProps, 'appearance' | 'size'> & {
  button?: ModalButton;
  textProps: TypographyProps;
};

const SecondaryButton = ({ button, textProps, ...look }: SecondaryButtonProps) =>
  button?.label ? (
    <Box styles={BUTTON_ROW} sx={{ mt: 's6' }}>
      <Button fixedWidth {...look} onPress={() => button.onPress?.()}>
        <Typography colorToken="interaction-01-100" {...textProps}>
          {button.label}
        </Typography>
      </Button>
    </Box>
  ) : null;

const CustomModalTvq = ({ secondaryButton, ...props }: CustomModalProps) => (
  <CustomModalBase
    {...props}
    titleAppearance="subtitle-100-04"
    descriptionAppearance="body-75-02"
    secondaryButtonElement={
      <SecondaryButton button={secondaryButton} appearance="ghost" size="large" textProps={{ appearance: 'body-100-03' }} />
    }
  />
);

const CustomModalQx = ({ secondaryButton, ...props }: CustomModalProps) => (
  <CustomModalBase
    {...props}
    titleAppearance="body-200-02"
    descriptionAppearance="body-100-01"
    descriptionColorToken="secondary-02-light"
    descriptionSx={{ mt: 's4' }}
    baseCardRadius="micro"
    buttonSize="xLarge"
    secondaryButtonElement={
      <SecondaryButton
        button={secondaryButton}
        appearance="outline"
        size="xLarge"
        textProps={{ appearance: 'subtitle-100-02', textAlign: 'center' }}
      />
    }
  />
);

/** A card that asks or tells something. It never closes by itself. */
export const CustomModal = withMultiApp({ tvq: CustomModalTvq, qx: CustomModalQx });
