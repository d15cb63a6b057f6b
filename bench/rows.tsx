import { ThemeProvider } from '@component-factory/base';
import { AccountListItem, List, Typography } from '@component-factory/components';
import { AurelleIconSet } from '@component-factory/icons';
import { Aurelle } from '@component-factory/theme-aurelle';
import { List as PaperList, PaperProvider } from 'react-native-paper';
import { mount } from './mount.tsx';
import type { Benchmark } from './types.ts';

const ACCOUNTS = Array.from({ length: 200 }, (_, index) => `Account ${index}`);
const LOCALE = { default: 'pt-BR', overrides: { currency: 'pt-BR', date: 'pt-BR' } };
const { Calendar } = AurelleIconSet;
const ICON = { content: { icon: { source: Calendar.Outline } } };
const press = () => {};
const drawIcon = () => <PaperList.Icon icon={({ size, color }) => <Calendar.Outline size={size} fill={color as '#000'} />} />;

const Rows = () => (
  <ThemeProvider theme={Aurelle} locale={LOCALE}>
    {ACCOUNTS.map((name) => (
      <List.Item key={name} onPress={press}>
        <Calendar.Outline size={24} />
        <List.Content flexDirection="column" flex={1}>
          <Typography appearance="body-100-03">{name}</Typography>
          <Typography appearance="body-100-01">0007 0000 1234 5678</Typography>
        </List.Content>
      </List.Item>
    ))}
  </ThemeProvider>
);

const AccountRows = () => (
  <ThemeProvider theme={Aurelle} locale={LOCALE}>
    {ACCOUNTS.map((name) => (
      <AccountListItem
        key={name}
        startContent={ICON}
        middleContent={{ title: { text: name }, text: { text: '0007 0000 1234 5678' } }}
        onPress={press}
      />
    ))}
  </ThemeProvider>
);

const PaperRows = () => (
  <PaperProvider>
    {ACCOUNTS.map((name) => (
      <PaperList.Item key={name} title={name} description="0007 0000 1234 5678" left={drawIcon} onPress={press} />
    ))}
  </PaperProvider>
);

export const benchmarks: Benchmark[] = [
  { title: 'Mount 200 list rows (as react-native-paper)', subject: mount(Rows), baseline: mount(PaperRows), atMost: 1 },
  { title: 'Mount 200 account rows (as react-native-paper)', subject: mount(AccountRows), baseline: mount(PaperRows), atMost: 1 },
];
