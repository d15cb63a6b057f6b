/*
 * Shows an arc chart in its default and strong appearance and with no data, each with a label for
 * screen readers.
 */
import { View } from '@component-factory/base';
import { ArcChart, type ArcChartProps } from '@component-factory/components';

/**
 * The values are weights, not percentages: they add up to 76, so 55 is the 72 %, 20 the 26 % and 1
 * the 1 % of the labels, which must be changed along with them.
 */
const data: ArcChartProps['data'] = [
  { value: 20, color: 'color_06.100' },
  { value: 55, color: 'color_02.100' },
  { value: 1, color: 'color_03.100' },
];

export const Page = () => (
  <View styles={{ flexDirection: 'column', alignItems: 'flex-start', gap: 32 }}>
    <ArcChart data={data} accessibility={{ accessibilityLabel: 'Casa 72 %, lazer 26 %, outros 1 %' }} />
    <ArcChart data={data} appearance="strong" accessibility={{ accessibilityLabel: 'Casa 72 %, lazer 26 %, outros 1 %' }} />
    <ArcChart data={[]} accessibility={{ accessibilityLabel: 'Sem despesas' }} />
  </View>
);
