/*
 * Draws a card with an icon, a short text and a button that opens the page for choosing widgets.
 * The look sets colours, text style and button width, while the props set the height and how
 * strongly the button stands out. It doesn't check whether that page can be opened, so whoever
 * renders it has to do so first.
 */
import { Box } from '@component-factory/base';
import { Button, ComposedElement, Typography } from '@component-factory/components';
import { EmptyWidget } from '@component-factory/icons/aurelle';
import { createLook } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { useDmmNavigation } from '#navigation/useDmmNavigation.ts';
import { DashboardCardWidget } from '#widgets/frame/DashboardCardWidget.tsx';

interface WidgetCardEmptyStateProps {
  height?: number;
  /** Another card beside this one invites the customer first. */
  banwidgetIsShowing?: boolean;
}

/**
 * A lower height is raised to this: 180 becomes 210, while the default of 213 stays as it is.
 */
const LEAST_HEIGHT = 210;

/**
 * The text entry is spread onto the typography as a whole, so what a look leaves out, such as the
 * alignment in tvq, falls to the component's own default.
 */
const useLook = createLook({
  tvq: {
    iconColor: 'color_01.400',
    text: { appearance: 'body-75-02' },
    hasWideButton: true,
  },
  qx: {
    iconColor: 'color_01.200',
    text: { appearance: 'microcopy-100-06', colorToken: 'secondary-02-light', textAlign: 'center' },
    hasWideButton: false,
  },
} as const);

/** Invites the customer to add widgets. */
export const WidgetCardEmptyState = ({ height = 213, banwidgetIsShowing = false }: WidgetCardEmptyStateProps) => {
  const { iconColor, text, hasWideButton } = useLook();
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
