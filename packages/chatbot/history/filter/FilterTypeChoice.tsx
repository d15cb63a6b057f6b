import { Box } from '@component-factory/base';
import { Chip, DividerLine, RadioButton, Typography } from '@component-factory/components';
import { withMultiApp } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { FilterType } from '../HistoryFilterDate.ts';

interface FilterTypeChoiceProps {
  filterType: FilterType;
  onSelectedFilterType: (chosen: FilterType) => void;
}

const useChoices = ({ filterType, onSelectedFilterType }: FilterTypeChoiceProps) => {
  const { t } = useTranslation();
  const choice = (type: FilterType, label: string) => ({
    label,
    isChosen: filterType === type,
    choose: () => onSelectedFilterType(type),
  });
  return [
    choice(FilterType.Last30Days, t('chatbot.homePage.menu.history.filterScreen.last30Days')),
    choice(FilterType.Period, t('chatbot.homePage.menu.history.filterScreen.period')),
  ] as const;
};

const FilterTypeChips = (props: FilterTypeChoiceProps) => (
  <Box sx={{ mh: 's7' }} styles={{ flexWrap: 'wrap', gap: 8 }}>
    {useChoices(props).map(({ label, isChosen, choose }) => (
      <Chip key={label} size="large" label={label} selected={isChosen} onPress={choose} />
    ))}
  </Box>
);

/** The row is the control, and the button what it looks like. */
const FilterTypeRadios = (props: FilterTypeChoiceProps) => {
  const [first, second] = useChoices(props).map(({ label, isChosen, choose }) => (
    <Box
      key={label}
      sx={{ ph: 's6', pv: 's5', gap: 's5' }}
      styles={{ alignItems: 'center' }}
      onPress={choose}
      accessibility={{ accessibilityRole: 'radio', accessibilityLabel: label, accessibilityState: { checked: isChosen } }}
    >
      <View aria-hidden importantForAccessibility="no-hide-descendants">
        <RadioButton checked={isChosen} accessibility={{ accessibilityRole: 'none' }} />
      </View>
      <Typography appearance="body-100-01">{label}</Typography>
    </Box>
  ));
  return (
    <Box styles={{ flexDirection: 'column' }}>
      {first}
      <DividerLine size="100%" />
      {second}
    </Box>
  );
};

/** The last 30 days, or a period of the customer's choice. */
export const FilterTypeChoice = withMultiApp({ tvq: FilterTypeChips, qx: FilterTypeRadios });
