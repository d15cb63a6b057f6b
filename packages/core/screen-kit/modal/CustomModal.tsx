import { Box, type TypographyAppearance } from '@component-factory/base';
import { Button, type ButtonProps, Typography } from '@component-factory/components';
import { withMultiApp } from '#screen-kit/brand/index.ts';
import { BUTTON_ROW, CustomModalBase } from './CustomModalBase.tsx';
import type { CustomModalProps, ModalButton } from './types.ts';

type SecondaryButtonProps = Pick<ButtonProps, 'appearance' | 'size'> & {
  button?: ModalButton;
  /** Unless it is the button's own. */
  textAppearance?: TypographyAppearance;
};

const SecondaryButton = ({ button, textAppearance, ...look }: SecondaryButtonProps) =>
  button?.label ? (
    <Box styles={BUTTON_ROW} sx={{ mt: 's6' }}>
      <Button fixedWidth {...look} onPress={() => button.onPress?.()}>
        {textAppearance ? (
          <Typography appearance={textAppearance} colorToken="interaction-01-100">
            {button.label}
          </Typography>
        ) : (
          button.label
        )}
      </Button>
    </Box>
  ) : null;

const CustomModalTvq = ({ secondaryButton, ...props }: CustomModalProps) => (
  <CustomModalBase
    {...props}
    titleAppearance="subtitle-100-04"
    descriptionAppearance="body-75-02"
    secondaryButtonElement={<SecondaryButton button={secondaryButton} appearance="ghost" size="large" textAppearance="body-100-03" />}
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
    secondaryButtonElement={<SecondaryButton button={secondaryButton} appearance="outline" size="xLarge" />}
  />
);

/** A card that asks or tells something. It never closes by itself. */
export const CustomModal = withMultiApp({ tvq: CustomModalTvq, qx: CustomModalQx });
