import { Box, type TypographyAppearance, useScreenDimensions } from '@component-factory/base';
import { BaseCard, BaseModal, Button, ComposableTypography, Overlay, Typography } from '@component-factory/components';
import type { ReactNode } from 'react';
import { SharedConstants } from './SharedConstants.ts';
import { TopIcon } from './TopIcon.tsx';
import type { CustomModalProps } from './types.ts';

type CustomModalBaseProps = Omit<CustomModalProps, 'secondaryButton'> & {
  titleAppearance: TypographyAppearance;
  descriptionAppearance: TypographyAppearance;
  secondaryButtonElement?: ReactNode;
};

const LAYER = 200;
/** A button of fixed width needs the card's width around it. */
export const BUTTON_ROW = { width: '100%', justifyContent: 'center' } as const;
/** In a column a long text breaks. */
const TEXT = { flexDirection: 'column', maxWidth: '100%' } as const;
const BELOW_TITLE = { mt: 's6' } as const;
const TAGS = { b: { appearance: 'body-75-04' } } as const;

/** The frame that both brands' modals share. */
export const CustomModalBase = ({
  visible = false,
  onPressOverlay,
  onCloseRequest = onPressOverlay,
  disableModal = false,
  title,
  titleAppearance,
  description,
  descriptionAppearance,
  descriptionColorToken = 'primary-light',
  descriptionSx = BELOW_TITLE,
  icon,
  image,
  primaryButton,
  secondaryButtonElement,
  baseCardRadius,
  buttonSize = 'large',
  label = (title || description)?.replaceAll(/<\/?b>/g, ''),
}: CustomModalBaseProps) => {
  const { width } = useScreenDimensions();
  if (disableModal) return null;
  return (
    <BaseModal
      visible={visible}
      zIndex={LAYER}
      portalProps={{ dialog: { label }, onCloseRequest: visible ? onCloseRequest : undefined }}
      externalBackdrop={<Overlay variant="modal" zIndex={LAYER - 1} onPress={onPressOverlay && (() => onPressOverlay())} />}
    >
      <BaseCard elevation={0} radius={baseCardRadius} width={width - SharedConstants.modalMargin} spacing={{ p: 's7' }}>
        <Box styles={{ flexDirection: 'column', alignItems: 'center', width: '100%' }}>
          <TopIcon icon={icon} image={image} />
          <Box styles={TEXT} sx={{ mt: description && !title ? 's0' : 's7' }}>
            <Typography appearance={titleAppearance} textAlign="center">
              {title}
            </Typography>
          </Box>
          {description && (
            <Box styles={TEXT} sx={descriptionSx}>
              <ComposableTypography
                text={description}
                tags={TAGS}
                textAlign="center"
                baseProps={{ appearance: descriptionAppearance, colorToken: descriptionColorToken }}
              />
            </Box>
          )}
          <Box styles={BUTTON_ROW} sx={{ mt: 's7' }}>
            <Button fixedWidth size={buttonSize} onPress={primaryButton?.onPress && (() => primaryButton.onPress?.())}>
              {primaryButton?.label}
            </Button>
          </Box>
          {secondaryButtonElement}
        </Box>
      </BaseCard>
    </BaseModal>
  );
};
