import { Box, type IconForm, type TypographyAppearance, type TypographyColorToken } from '@component-factory/base';
import { ComposedElement, TextBlock, Typography } from '@component-factory/components';
import { NavRight } from '@component-factory/icons/aurelle';
import { ChevronRight } from '@component-factory/icons/solenne';
import { createLook } from '@vantor/core/screen-kit';
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';

interface OverviewCardProps {
  /** A glyph, or a drawing of its own. */
  icon: ReactNode;
  value: ReactNode;
  description?: ReactNode;
  subtitle?: string;
  /** A button that explains the value. */
  info?: ReactNode;
  onPress?: () => void;
}

interface Look {
  chevron: IconForm;
  size: 'small' | 'xSmall';
  description: { appearance: TypographyAppearance; colorToken: TypographyColorToken };
}

const useLook = createLook<Look>({
  tvq: { chevron: NavRight.Outline, size: 'small', description: { appearance: 'body-75-02', colorToken: 'secondary-light' } },
  qx: { chevron: ChevronRight.Outline, size: 'xSmall', description: { appearance: 'microcopy-100-01', colorToken: 'secondary-02-light' } },
});

export const OverviewIcon = ({ source }: { source: IconForm }) => (
  <ComposedElement size={useLook().size} icon={{ source }} fill="color_01.400" />
);

export const OverviewAmount = ({ amount, currency }: { amount: number; currency?: string }) => {
  const { t } = useTranslation();
  const look = { size: 'xSmall', fontWeight: 'semiStrong', signed: amount < 0 } as const;
  return <TextBlock.Currency {...look} floatValue={amount} currency={currency ?? t('DMM.suffixValue')} />;
};

export const OverviewDescription = ({ children }: { children: string }) => <Typography {...useLook().description}>{children}</Typography>;

/** So that the texts of all rows begin at one line. */
const ICON_WIDTH = 40;
const BUTTON = { accessibility: { accessibilityRole: 'button' } } as const;
/** Around a button only fingers find another. */
const AREA = { tabIndex: -1, accessibility: { native: { accessible: false } } } as const;

/** A figure of the budget, which can lead to what it is made of. */
export const OverviewCard = ({ icon, value, description, subtitle, info, onPress }: OverviewCardProps) => {
  const look = useLook();
  return (
    <Box styles={{ alignItems: 'center', width: '100%' }} sx={{ gap: 's5' }} onPress={onPress} {...(onPress && (info ? AREA : BUTTON))}>
      <Box styles={{ width: ICON_WIDTH, justifyContent: 'center' }}>{icon}</Box>
      <Box styles={{ flexDirection: 'column', flex: 1 }}>
        <Box styles={{ alignItems: 'center' }} sx={{ gap: 's4' }}>
          {value}
          {info}
        </Box>
        {typeof description === 'string' ? <OverviewDescription>{description}</OverviewDescription> : description}
        {subtitle && (
          <Typography appearance="body-75-02" sx={{ mt: 's1' }}>
            {subtitle}
          </Typography>
        )}
      </Box>
      {onPress && (
        <ComposedElement
          size={look.size}
          icon={{ source: look.chevron }}
          onPress={info ? onPress : undefined}
          accessibility={info && typeof description === 'string' ? { accessibilityLabel: description } : undefined}
        />
      )}
    </Box>
  );
};
