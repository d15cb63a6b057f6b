import { Box, type ColorValue, type TypographyAppearance, type TypographyColorToken } from '@component-factory/base';
import { Button, ComposedElement, Typography } from '@component-factory/components';
import { EmptyWidget } from '@component-factory/icons/aurelle';
import { withMultiApp } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { useDmmNavigation } from '#navigation/useDmmNavigation.ts';
import { DashboardCardWidget } from '#widgets/frame/DashboardCardWidget.tsx';

interface WidgetCardEmptyStateProps {
  height?: number;
  /** Another card beside this one invites the customer first. */
  banwidgetIsShowing?: boolean;
}

type CoreProps = WidgetCardEmptyStateProps & {
  iconColor: ColorValue;
  text: { appearance: TypographyAppearance; colorToken?: TypographyColorToken; textAlign?: 'center' };
  hasWideButton: boolean;
};

const LEAST_HEIGHT = 210;

const WidgetCardEmptyStateCore = ({ height = 213, banwidgetIsShowing = false, iconColor, text, hasWideButton }: CoreProps) => {
  const { t } = useTranslation();
  const { navigate } = useDmmNavigation();
  return (
    <DashboardCardWidget height={Math.max(height, LEAST_HEIGHT)} sideMargin="s6" shadow="shadow_03">
      <Box styles={{ flexDirection: 'column', alignItems: 'center', justifyContent: 'space-between', height: '100%' }}>
        <ComposedElement icon={{ source: EmptyWidget.Outline }} fill={iconColor} sizeOverride={{ width: 40, height: 40 }} />
        <Typography {...text} selectable={false}>
          {t('DMM.dashboard.generalView.activity.widgets.emptyState.description')}
        </Typography>
        <Button
          size="small"
          variant="light"
          appearance={banwidgetIsShowing ? 'outline' : 'primary'}
          fullWidth={hasWideButton}
          onPress={() => navigate(DMMPaths.DMM_CUSTOM_ACTIVITY)}
        >
          {t('DMM.dashboard.generalView.activity.widgets.emptyState.button')}
        </Button>
      </Box>
    </DashboardCardWidget>
  );
};

const WidgetCardEmptyStateTvq = (props: WidgetCardEmptyStateProps) => (
  <WidgetCardEmptyStateCore {...props} iconColor="color_01.400" text={{ appearance: 'body-75-02' }} hasWideButton />
);
const WidgetCardEmptyStateQx = (props: WidgetCardEmptyStateProps) => (
  <WidgetCardEmptyStateCore
    {...props}
    iconColor="color_01.200"
    text={{ appearance: 'microcopy-100-06', colorToken: 'secondary-02-light', textAlign: 'center' }}
    hasWideButton={false}
  />
);

/** Invites the customer to add widgets. */
export const WidgetCardEmptyState = withMultiApp({ tvq: WidgetCardEmptyStateTvq, qx: WidgetCardEmptyStateQx });
