import { Box } from '@component-factory/base';
import { RoundButton, Typography } from '@component-factory/components';
import { Retry } from '@component-factory/icons/aurelle';
import { RefreshArrows } from '@component-factory/icons/solenne';
import { createLook } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';
import { WidgetTitle } from './WidgetTitle.tsx';

interface ErrorProps {
  title?: string;
  /** Tries again. */
  onPress: () => void;
}

const LONG_TITLE = 10;

const useLook = createLook({
  tvq: {
    button: { appearance: 'tertiary-100', icon: Retry.Fill, fill: 'color_02.100' },
    text: { appearance: 'microcopy-100-02', colorToken: 'secondary-light' },
  },
  qx: {
    button: { appearance: 'secondary-100', icon: RefreshArrows.Outline, fill: 'color_01.500' },
    text: { appearance: 'microcopy-75-06', colorToken: 'secondary-02-light' },
  },
} as const);

/** What a widget shows in its card when its data didn't come. */
export const Error = ({ title = '', onPress }: ErrorProps) => {
  const { button, text } = useLook();
  const { t } = useTranslation();
  return (
    <Box styles={{ flexDirection: 'column', width: '100%' }}>
      <WidgetTitle sx={{ mt: 's4', mb: title.length > LONG_TITLE ? 's2' : 's6' }}>{title}</WidgetTitle>
      <Box styles={{ flexDirection: 'column', alignItems: 'center' }}>
        <RoundButton
          shadow
          appearance={button.appearance}
          icon={{ source: button.icon, svgProps: { fill: button.fill } }}
          accessibility={{ accessibilityLabel: t('DMM.tags.toasts.retryButton') }}
          onPress={onPress}
        />
        <Typography {...text} textAlign="center" sx={{ mt: 's2', mb: 's7' }}>
          {t('DMM.dashboard.generalView.activity.widgets.subscriptions.errorText')}
        </Typography>
      </Box>
    </Box>
  );
};
