import {
  Box,
  type FeedbackCardRecord,
  type FeedbackCardType,
  type IconForm,
  type NativeStyle,
  Spacer,
  type Sx,
  useResponsiveSxStyles,
  type WithTheme,
  withTheme,
} from '@component-factory/base';
import type { ReactNode } from 'react';
import { Button, type ButtonProps } from '#button/index.ts';
import { ComposedElement } from '#composed-element/index.ts';
import { useActionLabels } from '#header-title/index.ts';
import { Typography } from '#typography/index.ts';
import { FeedbackCardIcon } from './FeedbackCardIcon.tsx';

/** Further properties of the button win over the card's. */
export type CardAction = Omit<ButtonProps, 'children'> & { label: string };

export type FeedbackCardProps = {
  /** Chooses the icon; without it there is none. */
  type?: FeedbackCardType | 'custom';
  /** The icon of a "custom" card. */
  icon?: IconForm;
  title?: ReactNode;
  message?: ReactNode;
  primaryAction?: CardAction;
  /** Only beside a primary one. */
  secondaryAction?: CardAction;
  /** Shows the close button, where the brand has one. */
  onPressClose?: () => void;
  width?: NativeStyle['width'];
  zIndex?: number;
  sx?: Sx;
};

type Actions = Pick<FeedbackCardProps, 'primaryAction' | 'secondaryAction'>;

const ActionButton = ({ label, ...props }: CardAction) => (
  <Button fullWidth styles={{ flexShrink: 1 }} {...props}>
    {label}
  </Button>
);

const Footer = ({ look, primaryAction, secondaryAction }: Actions & { look: FeedbackCardRecord }) => {
  const { footer, size } = look;
  return (
    <Box sx={footer.container.sx}>
      {primaryAction && secondaryAction && <ActionButton {...footer.secondaryAction} size={size.buttonSize} {...secondaryAction} />}
      <Spacer vertical={footer.spacer} horizontal={footer.spacer} />
      {primaryAction && <ActionButton {...footer.primaryAction} size={size.buttonSize} {...primaryAction} />}
    </Box>
  );
};

/** The styles of `sx` that are properties of the card. */
const useOverrides = (sx?: Sx) => {
  const { width, zIndex } = useResponsiveSxStyles(sx, { pick: ['width', 'w', 'zIndex'] });
  return { ...(width !== undefined && { width }), ...(zIndex !== undefined && { zIndex }) };
};

/** Tells of an outcome: icon, title, message and up to two buttons. */
export const FeedbackCard = withTheme('feedbackCard')(({
  theme: { feedbackCard: look },
  sx,
  ...props
}: FeedbackCardProps & { theme: WithTheme<'feedbackCard'> }) => {
  const {
    type,
    icon,
    title,
    message,
    primaryAction,
    secondaryAction,
    onPressClose,
    width,
    zIndex = 1,
  } = {
    ...props,
    ...useOverrides(sx),
  };
  const { configuration, font } = look;
  const { close } = useActionLabels();
  const hasIcon = type !== undefined && look.icon[type === 'custom' ? 'success' : type] !== undefined;
  const feedbackIcon = hasIcon && <FeedbackCardIcon type={type} icon={type === 'custom' ? icon : look.icon.base.icon?.source} />;
  return (
    <Box styles={{ flexDirection: 'column', position: 'relative', zIndex }}>
      {configuration.showStickerIcon && feedbackIcon && (
        <Box styles={{ width: '100%', zIndex: zIndex + 1, justifyContent: 'center' }}>
          <Box styles={{ position: 'absolute', alignItems: 'center', transform: [{ translateY: '-50%' }] }}>{feedbackIcon}</Box>
        </Box>
      )}
      <Box sx={look.card.sx} style={width !== undefined && { width }}>
        {configuration.showCloseButton && onPressClose && (
          <ComposedElement
            {...look.closeButton}
            layout={{ ...look.closeButton.layout, zIndex: zIndex + 1 }}
            onPress={onPressClose}
            accessibility={{ accessibilityLabel: close }}
          />
        )}
        <Box styles={{ flexDirection: 'column', alignItems: 'center', width: '100%' }}>
          {!configuration.showStickerIcon && feedbackIcon}
          <Typography {...font.title.text} textAlign="center">
            {title}
          </Typography>
          <Typography {...font.message.text} textAlign="center">
            {message}
          </Typography>
          <Footer look={look} primaryAction={primaryAction} secondaryAction={secondaryAction} />
        </Box>
      </Box>
    </Box>
  );
});
