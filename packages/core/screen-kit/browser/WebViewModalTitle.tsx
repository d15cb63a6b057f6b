import { Box } from '@component-factory/base';
import { ComposedElement, Typography } from '@component-factory/components';
import { Lock } from '@component-factory/icons/aurelle';
import { useDesignSystemTheme } from '#screen-kit/brand/index.ts';

type WebViewModalTitleProps = {
  title: string;
  subTitle?: string;
  /** The page comes over a safe connection. */
  showIcon: boolean;
};

/** A page's title, and below it whose page it is. */
export const WebViewModalTitle = ({ title, subTitle, showIcon }: WebViewModalTitleProps) => {
  const color = useDesignSystemTheme().colorPalette.color_09[300];
  return (
    <Box styles={{ flexDirection: 'column', flexShrink: 1 }}>
      <Typography appearance="body-100-04" textAlign="center" numberOfLines={1}>
        {title}
      </Typography>
      <Box styles={{ alignItems: 'center', justifyContent: 'center' }} sx={{ mt: 'sN2' }}>
        {showIcon && <ComposedElement size="xSmall" mode="inner" icon={{ source: Lock.Fill }} fill={color} />}
        <Typography
          appearance="microcopy-50-01"
          colorsLevel="neutralPrimary"
          alternativeStyleProperties={{ color, flexShrink: 1 }}
          textAlign="center"
          numberOfLines={1}
          ellipsisType="head" // a long address may begin like the bank's
        >
          {subTitle}
        </Typography>
      </Box>
    </Box>
  );
};
