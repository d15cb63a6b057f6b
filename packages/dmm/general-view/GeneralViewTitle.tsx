import { type TypographyAppearance, useCurrencyFormatter } from '@component-factory/base';
import { ComposableTypography, TextBlock, Typography } from '@component-factory/components';
import { withMultiApp } from '@vantor/core/screen-kit';
import type { ReactElement } from 'react';
import { useTranslation } from 'react-i18next';

export interface GeneralViewTitleProps {
  /** Says with "<Value></Value>" where the amount stands. */
  title: string;
  description: string;
  cycleMonth: string;
  amount: number;
  /** Says that no payments are to come. */
  showEmptyStateTitle?: boolean;
}

interface Layout {
  baseAppearance: TypographyAppearance;
  tagsAppearance: TypographyAppearance;
}

type CoreProps = GeneralViewTitleProps & { titleDescLayout: Layout; titleEmptyLayout: Layout; componentValue: ReactElement };

const COLOR = { colorToken: 'primary-light' } as const;
const VALUE = /<Value><\/Value>/i;

const NothingToCome = ({ cycleMonth, titleEmptyLayout }: CoreProps) => {
  const { t } = useTranslation();
  return (
    <ComposableTypography
      text={`${t('DMM.generalViewDetail.noUpcomingPaymentsTitle')} ${cycleMonth}`}
      textAlign="center"
      baseProps={{ ...COLOR, accessibilityRole: 'header', appearance: titleEmptyLayout.baseAppearance }}
      tags={{ b: { ...COLOR, appearance: titleEmptyLayout.tagsAppearance } }}
    />
  );
};

const Sum = ({ title, description, cycleMonth, amount, titleDescLayout, componentValue }: CoreProps) => {
  const { t } = useTranslation();
  const toCurrency = useCurrencyFormatter();
  const time = `${description} ${cycleMonth}`;
  const spokenAmount = `${toCurrency(amount)} ${t('DMM.suffixValue')}`;
  return (
    <ComposableTypography
      text={`${title}<Cycle>${time}</Cycle>`}
      textAlign="center"
      baseProps={{
        ...COLOR,
        accessibilityRole: 'header',
        appearance: titleDescLayout.baseAppearance,
        native: { accessibilityLabel: title.replace(VALUE, spokenAmount) + time },
      }}
      tags={{
        Cycle: { ...COLOR, appearance: titleDescLayout.tagsAppearance },
        Value: componentValue,
      }}
    />
  );
};

const GeneralViewTitleCore = (props: CoreProps) => (props.showEmptyStateTitle ? <NothingToCome {...props} /> : <Sum {...props} />);

const GeneralViewTitleTvq = (props: GeneralViewTitleProps) => {
  const { t } = useTranslation();
  return (
    <GeneralViewTitleCore
      {...props}
      titleDescLayout={{ baseAppearance: 'headline-75-04', tagsAppearance: 'headline-75-02' }}
      titleEmptyLayout={{ baseAppearance: 'headline-75-02', tagsAppearance: 'headline-75-04' }}
      componentValue={<TextBlock content={{ type: 'values', size: 'large', floatValue: props.amount, suffix: t('DMM.suffixValue') }} />}
    />
  );
};

const LAYOUT_QX: Layout = { baseAppearance: 'headline-75-02', tagsAppearance: 'headline-75-02' };

const GeneralViewTitleQx = (props: GeneralViewTitleProps) => {
  const { t } = useTranslation();
  const toCurrency = useCurrencyFormatter();
  return (
    <GeneralViewTitleCore
      {...props}
      titleDescLayout={LAYOUT_QX}
      titleEmptyLayout={LAYOUT_QX}
      componentValue={
        <Typography appearance="headline-75-02" {...COLOR}>{`${toCurrency(props.amount)} ${t('DMM.suffixValue')}`}</Typography>
      }
    />
  );
};

/** Says in one sentence what a cycle brought or will cost. */
export const GeneralViewTitle = withMultiApp({ tvq: GeneralViewTitleTvq, qx: GeneralViewTitleQx });
