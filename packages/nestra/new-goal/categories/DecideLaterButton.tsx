import { Box, Image } from '@component-factory/base';
import { ComposedElement, NavigationListItem, Typography } from '@component-factory/components';
import { NavRight } from '@component-factory/icons/aurelle';
import { ConvertPxToNumber, useDesignSystemTheme, withMultiApp } from '@vantor/core/screen-kit';
import { ShadowCard } from '@vantor/core/widgets/shadow-card';
import { useTranslation } from 'react-i18next';

interface DecideLaterButtonProps {
  /** The picture of goals without a category. */
  imageUrl?: string;
  onDecideLaterHandle: () => void;
}

const SQUARE = { width: 40, height: 40 } as const;

const DecideLaterButtonTvq = ({ imageUrl, onDecideLaterHandle }: DecideLaterButtonProps) => {
  const { t } = useTranslation();
  const { spacing, colorPalette, borderRadius } = useDesignSystemTheme();
  const picture = (
    <Box styles={{ ...SQUARE, overflow: 'hidden' }} sx={{ br: 'micro' }}>
      <Image source={imageUrl} resizeMode="cover" />
    </Box>
  );
  const texts = (
    <Box styles={{ flexDirection: 'column' }}>
      <Typography appearance="body-100-03">{t('nestra.newGoal.decideLater.entryButtonTitle')}</Typography>
      <Typography appearance="body-75-01" colorToken="secondary-light">
        {t('nestra.newGoal.decideLater.decideLater')}
      </Typography>
    </Box>
  );
  const arrow = <ComposedElement containerShape="square" icon={{ source: NavRight.Fill }} sizeOverride={SQUARE} sx={{ br: 'micro' }} />;
  return (
    <ShadowCard style={{ margin: ConvertPxToNumber(spacing.s6), backgroundColor: colorPalette.color_01[50] }}>
      <NavigationListItem
        testID="nestra-categories-decidelater-button"
        alignItems="center"
        borderRadius={borderRadius.medium}
        onPress={onDecideLaterHandle}
        startContent={{ content: picture }}
        middleContent={{ content: texts }}
        endContent={{ content: arrow }}
      />
    </ShadowCard>
  );
};

/** Puts money aside for a goal that is told later. */
export const DecideLaterButton = withMultiApp<DecideLaterButtonProps>({ tvq: DecideLaterButtonTvq, qx: () => null });
