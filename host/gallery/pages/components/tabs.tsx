import { View } from '@component-factory/base';
import { TabNavigationSwitch, type TabNavigationSwitchProps, Tabs, type TabsProps } from '@component-factory/components';
import { AurelleIconSet } from '@component-factory/icons';
import { useState } from 'react';

const MONTHS = ['Janeiro', 'Fevereiro', 'Março', 'Abril', 'Maio', 'Junho', 'Julho'];
const ITEMS = MONTHS.map((label) => ({ label }));
const TABS = MONTHS.map((title) => ({ title }));
const FEW: TabsProps['items'] = [
  { label: 'Despesas', composedElement: { text: { content: 3 } } },
  { label: 'Receitas', composedElement: { icon: { source: AurelleIconSet.Check.Outline } } },
];

const Bar = (props: TabsProps) => {
  const [index, select] = useState(0);
  return <Tabs indexSelected={index} onPress={select} {...props} />;
};

const Controlled = (props: TabNavigationSwitchProps) => {
  const [index, select] = useState(5);
  return <TabNavigationSwitch {...props} indexSelected={index} onPressTab={select} />;
};

export const Page = () => (
  <View styles={{ flexDirection: 'column', gap: 24, maxWidth: 420 }}>
    <Bar items={ITEMS} underline />
    <Bar items={FEW} mode="fullWidth" underline />
    <Bar items={FEW} mode="fullWidth" variant="dark" />
    <Bar items={ITEMS} size="small" />
    <Tabs items={FEW} backgroundColor="color_01.70" />
    <TabNavigationSwitch tabs={TABS} />
    <TabNavigationSwitch tabs={TABS.slice(0, 2)} centerContent />
    <View sx={{ bg: 'color_01.400', pv: 's5' }}>
      <Controlled tabs={TABS} variant="dark" />
    </View>
  </View>
);
