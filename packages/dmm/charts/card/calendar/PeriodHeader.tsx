import { Box, type ColorToken, type ElementSizeKey, type StyleRecord, type TypographyAppearance } from '@component-factory/base';
import { ComposedElement, Typography, useActionLabels } from '@component-factory/components';
import { Calendar, NavClose } from '@component-factory/icons/aurelle';
import { createLook } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';

interface PeriodHeaderProps {
  dateText: string;
  onOpen: () => void;
  onClear: () => void;
}

interface Look {
  title: TypographyAppearance;
  date: TypographyAppearance;
  row: StyleRecord;
  spacing: 's2' | 's4';
  radius: ElementSizeKey;
  pill: ColorToken;
}

const useLook = createLook<Look>({
  tvq: { title: 'body-75-02', date: 'body-75-03', row: { flexGrow: 1 }, spacing: 's4', radius: 'mini', pill: 'color_01.400' },
  qx: { title: 'microcopy-100-06', date: 'microcopy-75-06', row: {}, spacing: 's2', radius: 'micro', pill: 'color_01.500' },
});

/** The chosen period, to be changed or cleared. */
export const PeriodHeader = ({ dateText, onOpen, onClear }: PeriodHeaderProps) => {
  const { t } = useTranslation();
  const { clear } = useActionLabels();
  const look = useLook();
  return (
    <Box
      styles={{ justifyContent: 'space-between', alignItems: 'center', ...look.row }}
      sx={{ bg: 'color_01.70', br: look.radius, p: look.spacing, pl: 's4', gap: 's4' }}
    >
      <Box
        styles={{ alignItems: 'center', flexShrink: 1 }}
        sx={{ gap: 's4' }}
        accessibility={{ accessibilityRole: 'button' }}
        onPress={onOpen}
      >
        <ComposedElement size="xSmall" icon={{ source: Calendar.Outline }} />
        <Typography appearance={look.title} styles={{ flexShrink: 1 }}>
          {t('DMM.shared.graph.periodHeader.title')}
        </Typography>
      </Box>
      <Box
        styles={{ alignItems: 'center', height: 32 }}
        sx={{ bg: look.pill, br: 'micro', ph: 's4', gap: 's4' }}
        accessibility={{ accessibilityRole: 'button', accessibilityLabel: `${clear} ${dateText}` }}
        onPress={onClear}
      >
        <Typography appearance={look.date} variant="dark">
          {dateText}
        </Typography>
        <ComposedElement size="xxxSmall" icon={{ source: NavClose.Outline, svgProps: { fill: '#ffffff' } }} />
      </Box>
    </Box>
  );
};
