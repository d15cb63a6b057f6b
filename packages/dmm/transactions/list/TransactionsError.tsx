import { Box, type ImageSource, type RoundButtonAppearance, type SxColor } from '@component-factory/base';
import { RoundButton, Typography, type TypographyProps } from '@component-factory/components';
import { Retry } from '@component-factory/icons/aurelle';
import { RefreshArrows } from '@component-factory/icons/solenne';
import { withMultiApp } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';

interface TransactionsErrorProps {
  text: string;
  /** Tries again. */
  onPress: () => void;
}

interface BrandProps {
  button: { appearance: RoundButtonAppearance; icon: ImageSource; fill?: SxColor };
  look: Pick<TypographyProps, 'appearance' | 'colorToken' | 'sx'>;
}

const TransactionsErrorCore = ({ text, onPress, button, look }: TransactionsErrorProps & BrandProps) => {
  const { t } = useTranslation();
  return (
    <Box styles={{ flexDirection: 'column', alignItems: 'center', justifyContent: 'center', width: '100%', height: 300, gap: 12 }}>
      <Box styles={{ width: 168, flexDirection: 'column' }}>
        <Typography {...look} textAlign="center">
          {text}
        </Typography>
      </Box>
      <RoundButton
        shadow
        appearance={button.appearance}
        icon={{ source: button.icon, svgProps: { fill: button.fill } }}
        accessibility={{ accessibilityLabel: t('DMM.tags.toasts.retryButton') }}
        onPress={onPress}
      />
    </Box>
  );
};

const TransactionsErrorTvq = (props: TransactionsErrorProps) => (
  <TransactionsErrorCore
    {...props}
    button={{ appearance: 'tertiary-100', icon: Retry.Fill, fill: 'color_02.100' }}
    look={{ appearance: 'microcopy-100-02', sx: { color: 'color_09.300' } }}
  />
);
const TransactionsErrorQx = (props: TransactionsErrorProps) => (
  <TransactionsErrorCore
    {...props}
    button={{ appearance: 'secondary-100', icon: RefreshArrows.Outline }}
    look={{ appearance: 'microcopy-100-06', colorToken: 'secondary-02-light' }}
  />
);

/** Stands in place of transactions that didn't come. */
export const TransactionsError = withMultiApp({ tvq: TransactionsErrorTvq, qx: TransactionsErrorQx });
