import { Box, type ColorToken, type TypographyAppearance, useScreenDimensions } from '@component-factory/base';
import {
  ComposableTypography,
  ComposedElement,
  type ComposedElementProps,
  escapeMarkup,
  tagCreator,
  Typography,
  type TypographyProps,
  useActionLabels,
} from '@component-factory/components';
import { NavClose } from '@component-factory/icons/aurelle';
import { Close } from '@component-factory/icons/solenne';
import { withMultiApp } from '@vantor/core/screen-kit';
import type { TransactionInsight } from '#service/replies/transactions.ts';

interface InsightCardProps {
  insight: TransactionInsight;
  brandLogo?: string;
  onClose: () => void;
  /** Told the card's height. */
  onLayout?: (height: number) => void;
  /** Not one of several. */
  isDisplayedAlone?: boolean;
}

interface BrandProps {
  message: TypographyProps;
  subMessage: TypographyAppearance;
  emoji: TypographyAppearance;
  closeButton: Pick<ComposedElementProps, 'size' | 'icon'>;
  /** In points. */
  radius: number;
  borderColor: ColorToken;
}

const BADGE = { width: 40, height: 40, borderRadius: 20, alignItems: 'center', justifyContent: 'center' } as const;

const InsightCardCore = ({ insight, brandLogo, onClose, onLayout, isDisplayedAlone, ...look }: InsightCardProps & BrandProps) => {
  const { close } = useActionLabels();
  const screen = useScreenDimensions();
  return (
    <Box
      onLayoutChanged={({ height }) => onLayout?.(height)}
      styles={{ alignItems: 'flex-start', alignSelf: 'flex-start', border: '1px solid', borderRadius: look.radius }}
      style={{ width: screen.width - (isDisplayedAlone ? 32 : 48) }}
      sx={{ bg: 'color_01.60', borderColor: look.borderColor, p: 's6', gap: 's6' }}
    >
      {brandLogo ? (
        <ComposedElement size="medium" mode="full" icon={{ source: brandLogo }} />
      ) : (
        <Box styles={BADGE} sx={{ bg: 'color_01.50' }}>
          <Typography appearance={look.emoji}>👀</Typography>
        </Box>
      )}
      <Box styles={{ flex: 1, flexDirection: 'column' }}>
        <ComposableTypography
          text={tagCreator('h', escapeMarkup(insight.message)) + escapeMarkup(insight.subMessage ?? '')}
          baseProps={{ appearance: look.subMessage }}
          tags={{ h: look.message }}
        />
      </Box>
      <ComposedElement {...look.closeButton} fill="color_01.400" accessibility={{ accessibilityLabel: close }} onPress={onClose} />
    </Box>
  );
};

const InsightCardTvq = (props: InsightCardProps) => (
  <InsightCardCore
    {...props}
    message={{ appearance: 'body-75-02', fontWeight: 'semiStrong' }}
    subMessage="body-75-01"
    emoji="subtitle-200-02"
    closeButton={{ size: 'xxxSmall', icon: { source: NavClose.Outline } }}
    radius={16}
    borderColor="color_01.60"
  />
);
const InsightCardQx = (props: InsightCardProps) => (
  <InsightCardCore
    {...props}
    message={{ appearance: 'microcopy-100-02', fontWeight: 'strong' }}
    subMessage="microcopy-100-01"
    emoji="microcopy-100-03"
    closeButton={{ size: 'mini', icon: { source: Close.Outline, svgProps: { width: 12, height: 12 } } }}
    radius={12}
    borderColor="color_01.80"
  />
);

/** Something that the bank has noticed about a merchant. */
export const InsightCard = withMultiApp({ tvq: InsightCardTvq, qx: InsightCardQx });
