import { Box } from '@component-factory/base';
import { RoundButton, Typography } from '@component-factory/components';
import { Retry } from '@component-factory/icons/aurelle';
import { RefreshArrows } from '@component-factory/icons/solenne';
import { createLook } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';

interface TransactionsErrorProps {
  text: string;
  /** Tries again. */
  onPress: () => void;
}

const useLook = createLook({
  tvq: {
    button: { appearance: 'tertiary-100', icon: Retry.Fill, fill: 'color_02.100' },
    description: { appearance: 'microcopy-100-02', sx: { color: 'color_09.300' } },
  },
  qx: {
    button: { appearance: 'secondary-100', icon: RefreshArrows.Outline },
    description: { appearance: 'microcopy-100-06', colorToken: 'secondary-02-light' },
  },
} as const);

/** Stands in place of transactions that didn't come. */
export const TransactionsError = ({ text, onPress }: TransactionsErrorProps) => {
  const { button, description } = useLook();
  const { t } = useTranslation();
  return (
    <Box styles={{ flexDirection: 'column', alignItems: 'center', justifyContent: 'center', width: '100%', height: 300, gap: 12 }}>
      <Box styles={{ width: 168, flexDirection: 'column' }}>
        <Typography {...description} textAlign="center">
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
