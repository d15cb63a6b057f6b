import {
  Box,
  type ImageSource,
  type RoundButtonAppearance,
  type SxColor,
  type TypographyAppearance,
  type TypographyColorToken,
} from '@component-factory/base';
import { RoundButton, Typography } from '@component-factory/components';
import { Retry } from '@component-factory/icons/aurelle';
import { RefreshArrows } from '@component-factory/icons/solenne';
import { withMultiApp } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';
import { WidgetTitle } from './WidgetTitle.tsx';

interface ErrorProps {
  title?: string;
  /** Tries again. */
  onPress: () => void;
}

type CoreProps = ErrorProps & {
  button: { appearance: RoundButtonAppearance; icon: ImageSource; fill: SxColor };
  text: { appearance: TypographyAppearance; colorToken: TypographyColorToken };
};

const LONG_TITLE = 10;

const ErrorCore = ({ title = '', onPress, button, text }: CoreProps) => {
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

const ErrorTvq = (props: ErrorProps) => (
  <ErrorCore
    {...props}
    button={{ appearance: 'tertiary-100', icon: Retry.Fill, fill: 'color_02.100' }}
    text={{ appearance: 'microcopy-100-02', colorToken: 'secondary-light' }}
  />
);
const ErrorQx = (props: ErrorProps) => (
  <ErrorCore
    {...props}
    button={{ appearance: 'secondary-100', icon: RefreshArrows.Outline, fill: 'color_01.500' }}
    text={{ appearance: 'microcopy-75-06', colorToken: 'secondary-02-light' }}
  />
);

/** What a widget shows in its card when its data didn't come. */
export const Error = withMultiApp({ tvq: ErrorTvq, qx: ErrorQx });
