import { Box, type IconForm } from '@component-factory/base';
import { ComposedElement, Typography, type TypographyProps } from '@component-factory/components';
import { Calendar } from '@component-factory/icons/aurelle';
import { Calendar as CalendarQx } from '@component-factory/icons/solenne';
import { withMultiApp } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';

/** A day as "DD/MM/YYYY". */
type TextBlockProps = { day?: string };
type Look = { appearance: TypographyProps['appearance']; icon: IconForm };

const DatePickerInputTextBlockCore = ({ day, appearance, icon }: TextBlockProps & Look) => {
  const { t } = useTranslation();
  return (
    <Box styles={{ width: '100%', justifyContent: 'space-between', alignItems: 'center' }}>
      <Typography appearance={appearance} colorToken={day ? undefined : 'secondary-light'}>
        {day ?? t('nestra.datepicker.placeholder')}
      </Typography>
      <ComposedElement size="medium" icon={{ source: icon }} />
    </Box>
  );
};

const DatePickerInputTextBlockTvq = (props: TextBlockProps) => (
  <DatePickerInputTextBlockCore {...props} appearance="headline-100-01" icon={Calendar.Outline} />
);
const DatePickerInputTextBlockQx = (props: TextBlockProps) => (
  <DatePickerInputTextBlockCore {...props} appearance="headline-200-02" icon={CalendarQx.Outline} />
);

/** A day in large letters. */
export const DatePickerInputTextBlock = withMultiApp({ tvq: DatePickerInputTextBlockTvq, qx: DatePickerInputTextBlockQx });
