/*
 * Draws what the subscriptions card shows when there are no rows: a small dashed outline and a
 * line of text below it. The colours and the text style come from the look that createLook
 * selects, and the outline's token is turned into a colour before it goes into the border.
 */
import { type ColorToken, type TypographyAppearance, type TypographyColorToken, useColorToken } from '@component-factory/base';
import { ComposedElement, Typography } from '@component-factory/components';
import { createLook } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';

/**
 * Both looks must fill in the two fields, so a value left out of one of them is a type error.
 */
interface Look {
  description: { appearance: TypographyAppearance; colorToken: TypographyColorToken };
  /** Of the outline that stands where a logo would. */
  iconColor: ColorToken;
}

const useLook = createLook<Look>({
  tvq: {
    description: { appearance: 'microcopy-100-02', colorToken: 'secondary-light' },
    iconColor: 'color_01.200',
  },
  qx: {
    description: { appearance: 'microcopy-75-01', colorToken: 'secondary-02-light' },
    iconColor: 'color_01.100',
  },
});

export const SubscriptionsWidgetEmptyState = () => {
  const { description, iconColor } = useLook();
  const { t } = useTranslation();
  // A border string can't hold a token name, so useColorToken's function first resolves iconColor,
  // and the result is set into the shorthand after the width and the dashes.
  const border = `1px dashed ${useColorToken()(iconColor)}`;
  return (
    <>
      <ComposedElement size="small" mode="inner" container={{ styles: { border } }} />
      <Typography {...description} sx={{ mt: 's7' }}>
        {t('DMM.dashboard.generalView.activity.widgets.subscriptions.emptyText')}
      </Typography>
    </>
  );
};
