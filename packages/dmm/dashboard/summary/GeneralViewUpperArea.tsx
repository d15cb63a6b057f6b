/*
 * Shows income and expenses of one period as two cards side by side in purpose, each with its
 * amount and, where details can be opened, a way to them. Both amounts come from one hook and
 * share one loading flag, so their skeletons come and go together. The cards also share a digit
 * count, which keeps both figures in the same size.
 */
import { Box, type ColorValue, type IconForm, type TypographyAppearance } from '@component-factory/base';
import { Card, ComposedElement, Typography } from '@component-factory/components';
import { Income, NavRight, Outcome } from '@component-factory/icons/aurelle';
import { createLook } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';
import { useDetailsData } from '#components/amounts/useDetailsData.ts';
import { DetailsViewMode } from '#enums/DetailsViewMode.ts';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { useDmmNavigation } from '#navigation/useDmmNavigation.ts';
import { countDigits } from './amountDigits.ts';
import { ReceivedSpentValue, type ReceivedSpentValueProps } from './ReceivedSpentValue.tsx';

interface Look {
  titleAppearance: TypographyAppearance;
  borderColor: ColorValue;
}

/**
 * Includes the props of the figure, which the card passes on without using them.
 */
type FigureCardProps = Look & ReceivedSpentValueProps & { icon: IconForm; title: string; mode: DetailsViewMode };

/**
 * What isn't named here ends up in `amount` and goes to `ReceivedSpentValue`, so a new prop of
 * that component needs no change in the card.
 */
const FigureCard = ({ icon, title, mode, titleAppearance, borderColor, ...amount }: FigureCardProps) => {
  const { navigate, canOpen } = useDmmNavigation();
  // Governs both the press and the arrow, so a card without details doesn't look as if it led
  // somewhere.
  const hasDetails = canOpen(DMMPaths.DMM_DETAILS_VIEW);
  // Equal growth from a basis of 0 gives both cards the same share of the room, however long their
  // titles or amounts are.
  return (
    <Box styles={{ flexGrow: 1, flexBasis: 0 }}>
      <Card.Base
        appearance="primary"
        radius="xxxSmall"
        width="100%"
        height={96}
        borderStyle="solid"
        borderColor={borderColor}
        elevation={0}
        flexDirection="column"
        justifyContent="space-between"
        spacing={{ p: 's6' }}
        onPress={hasDetails ? () => navigate(DMMPaths.DMM_DETAILS_VIEW, { detailsViewMode: mode }) : undefined}
      >
        <Box styles={{ width: '100%', alignItems: 'center', justifyContent: 'space-between' }}>
          <Box styles={{ alignItems: 'center', gap: 8 }}>
            <ComposedElement size="xSmall" icon={{ source: icon }} />
            <Typography appearance={titleAppearance}>{title}</Typography>
          </Box>
          {hasDetails && <ComposedElement size="xxSmall" icon={{ source: NavRight.Outline }} />}
        </Box>
        <ReceivedSpentValue {...amount} />
      </Card.Base>
    </Box>
  );
};

const GeneralViewUpperAreaCore = (look: Look) => {
  const { t } = useTranslation();
  const { loading, received, spent } = useDetailsData();
  // The higher digit count goes to both cards. With 4 and 7 digits both are sized for 7: on a wide
  // `tvq` screen that is `small` for both, where 4 alone would give `medium`.
  const shared = {
    ...look,
    isLoading: loading,
    privacyVariant: 'light',
    higherNumDigits: Math.max(countDigits(received.value), countDigits(spent.value)),
  } as const;
  return (
    <Box styles={{ gap: 16 }} sx={{ ph: 's6', mt: 's6', mb: 's8' }}>
      <FigureCard
        {...shared}
        icon={Income.Outline}
        title={t('DMM.dashboard.income')}
        value={received.value}
        mode={DetailsViewMode.INCOME}
      />
      <FigureCard
        {...shared}
        icon={Outcome.Outline}
        title={t('DMM.dashboard.expenses')}
        value={spent.value}
        mode={DetailsViewMode.OUTCOME}
      />
    </Box>
  );
};

/**
 * Each look has to supply all of `Look`, since the result is spread onto the core as its props.
 */
const useLook = createLook({
  tvq: { titleAppearance: 'body-75-02', borderColor: 'color_01.80' },
  qx: { titleAppearance: 'body-100-01', borderColor: 'color_01.70' },
} as const);

/** What came in and what went out in the selected cycle. */
export const GeneralViewUpperArea = () => <GeneralViewUpperAreaCore {...useLook()} />;
