import {
  Box,
  type CoachMarkPlacement,
  type CoachMarkRecord,
  type CoachMarkVariant,
  type StyleRecord,
  Text,
  withTheme,
  type WithTheme,
} from '@component-factory/base';
import type { ReactNode } from 'react';
import { Button } from '#button/index.ts';
import { CloseButton } from '#close-button/index.ts';
import { CoachMarkIndexLabel } from './CoachMarkIndexLabel.tsx';

type Action = { label: string; onPress?: () => void };

export type CoachMarkProps = {
  /** The side of the card with the arrow, and where along that side; without it there is none. */
  arrowPlacement?: CoachMarkPlacement;
  title?: string;
  description?: string;
  /** Stands below the texts. */
  customContent?: ReactNode;
  /** Which step of a tour this is. */
  indexLabel?: string;
  /** Shows a close button. */
  onCloseButtonPress?: () => void;
  leftButton?: Action;
  rightButton?: Action;
  width?: StyleRecord['width'];
  variant?: CoachMarkVariant;
};

type PartProps = Required<Pick<CoachMarkProps, 'variant'>> & { look: CoachMarkRecord };

const Arrow = ({ look, variant, placement }: PartProps & { placement: CoachMarkPlacement }) => {
  const { arrowContainer, arrowRotationContainer } = look.getThemeByArrow(placement);
  const Glyph = look.size.arrowIcon;
  return (
    <Box sx={arrowContainer?.sx}>
      <Box styles={arrowRotationContainer?.styles}>
        <Glyph fill={look.variant[variant].card.sx.bg} />
      </Box>
    </Box>
  );
};

const Footer = ({
  look,
  variant,
  indexLabel,
  leftButton,
  rightButton,
}: PartProps & Pick<CoachMarkProps, 'indexLabel' | 'leftButton' | 'rightButton'>) => {
  const { button, buttonSecondary, footerContainer, indexLabel: label } = look.size;
  const hasLabel = indexLabel && label.placement === 'footer';
  if (!leftButton && !rightButton && !hasLabel) return null;
  const buttonLook = { ...button, ...look.variant[variant].button };
  return (
    <Box sx={{ alignItems: 'center', ...footerContainer.sx }}>
      <CoachMarkIndexLabel placement="footer" label={indexLabel} variant={variant} />
      {leftButton && (
        <Button {...buttonLook} {...buttonSecondary} onPress={leftButton.onPress}>
          {leftButton.label}
        </Button>
      )}
      {rightButton && (
        <Button {...buttonLook} onPress={rightButton.onPress}>
          {rightButton.label}
        </Button>
      )}
    </Box>
  );
};

const Mark = ({
  theme: { coachMark: look },
  arrowPlacement,
  title,
  description,
  customContent,
  indexLabel,
  onCloseButtonPress,
  width = 'fit-content',
  variant = 'dark',
  ...buttons
}: CoachMarkProps & { theme: WithTheme<'coachMark'> }) => {
  const { size, getThemeByArrow } = look;
  const { mainFlexDirection: flexDirection = 'column' } = getThemeByArrow(arrowPlacement);
  const { card, closeButton, texts } = look.variant[variant];
  return (
    <Box styles={{ width, flexDirection }}>
      {arrowPlacement && <Arrow look={look} variant={variant} placement={arrowPlacement} />}
      <Box
        sx={{
          flexDirection: 'column',
          ...(flexDirection.startsWith('row') && { flexGrow: 1, flexShrink: 1 }),
          ...size.card.sx,
          ...card.sx,
        }}
      >
        <Box>
          <CoachMarkIndexLabel placement="header" label={indexLabel} variant={variant} />
          {onCloseButtonPress && <CloseButton {...size.closeButton} {...closeButton} onPress={onCloseButtonPress} />}
        </Box>
        {title && (
          <Text {...size.title} {...texts}>
            {title}
          </Text>
        )}
        {description && (
          <Text {...size.description} {...texts}>
            {description}
          </Text>
        )}
        {customContent}
        <Footer look={look} variant={variant} indexLabel={indexLabel} {...buttons} />
      </Box>
    </Box>
  );
};

/** A card that explains the element beside it. Its owner places it, and takes it away. */
export const CoachMark = withTheme('coachMark')(Mark);
