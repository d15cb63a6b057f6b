import { Box, type CurrencyTextBlockVariant, type ElementSizeKey, Image } from '@component-factory/base';
import { nearestSize, nearestWeight, useActionLabels } from '@component-factory/components';
import { useDesignSystemTheme } from '@vantor/core/screen-kit';
import blurBlack from '#assets/images/blur/blurBlack.png';
import blurWhite from '#assets/images/blur/blurWhite.png';

interface PrivacyAmountMaskProps {
  /** The surface that it stands on. */
  variant?: CurrencyTextBlockVariant;
  /** Of the amount in whose place it stands: nothing moves when that comes back. */
  size?: ElementSizeKey;
}

const WIDTH_TO_HEIGHT = 240 / 84;

const useAmountHeight = (size: ElementSizeKey) => {
  const { components, typography } = useDesignSystemTheme();
  const look = nearestWeight(nearestSize(components.currencyTextBlock.sizes, size), 'base');
  const { fontSize, lineHeight } = typography.appearances[look?.integer ?? 'body-100-02'];
  return fontSize * lineHeight;
};

/** A blurred picture of an amount. */
export const PrivacyAmountMask = ({ variant, size = 'small' }: PrivacyAmountMaskProps) => {
  const height = useAmountHeight(size);
  const { hiddenAmount } = useActionLabels();
  const isLight = variant === 'light';
  return (
    <Box styles={{ position: 'relative', ...(isLight ? { left: -3, top: -3 } : { left: -10 }) }}>
      <Image
        source={isLight ? blurBlack : blurWhite}
        alt={hiddenAmount}
        resizeMode="contain"
        styles={{ width: height * WIDTH_TO_HEIGHT, height }}
      />
    </Box>
  );
};
