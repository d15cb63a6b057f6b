import { Box, type IconForm, type SxColor } from '@component-factory/base';
import { Button, ComposableTypography, ComposedElement, Typography, useActionLabels } from '@component-factory/components';
import { NavClose } from '@component-factory/icons/aurelle';
import type { BannerButton } from './BannerExpandable.tsx';
import { CardFrame } from './CardFrame.tsx';

interface BannerTipCardProps {
  headerTitle: string;
  contentText: string;
  button: BannerButton;
  icon: IconForm;
  iconColor: SxColor;
  iconBackground?: SxColor;
  handleCloseBanner: () => void;
}

/** The first brand's tip, which the customer can close. */
export const BannerTipCard = ({
  headerTitle,
  contentText,
  button,
  icon,
  iconColor,
  iconBackground,
  handleCloseBanner,
}: BannerTipCardProps) => {
  const { close } = useActionLabels();
  return (
    <CardFrame>
      <Box styles={{ alignItems: 'center' }} sx={{ bg: 'color_01.70', ph: 's5', pv: 's3', gap: 's4' }}>
        <ComposedElement size={iconBackground ? 'xSmall' : 'small'} icon={{ source: icon }} fill={iconColor} sx={{ bg: iconBackground }} />
        <Typography appearance="body-100-04" alternativeStyleProperties={{ flex: 1 }}>
          {headerTitle}
        </Typography>
        <ComposedElement
          size="xxSmall"
          icon={{ source: NavClose.Outline }}
          fill="color_01.400"
          onPress={handleCloseBanner}
          accessibility={{ accessibilityLabel: close }}
        />
      </Box>
      <Box styles={{ flexDirection: 'column', alignItems: 'center' }} sx={{ p: 's6', gap: 's6' }}>
        <ComposableTypography text={contentText} baseProps={{ appearance: 'body-100-02' }} tags={{ b: { appearance: 'body-100-04' } }} />
        <Button size="small" onPress={button.onPress}>
          <Typography appearance="microcopy-100-02" colorToken="primary-dark">
            {button.text}
          </Typography>
        </Button>
      </Box>
    </CardFrame>
  );
};
