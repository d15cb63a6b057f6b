import { View } from '@component-factory/base';
import { AccountListItem, type AccountListItemProps, Checkbox, List, Typography } from '@component-factory/components';
import { AurelleIconSet } from '@component-factory/icons';
import { useState } from 'react';
import { picture } from '../../picture.ts';

const { Calendar, NavRight } = AurelleIconSet;
const chevron = { content: { icon: { source: NavRight.Outline } } };
const profile = { image: { source: picture } };
const ACCOUNT: AccountListItemProps = {
  profile,
  middleContent: { title: { text: 'Conta à ordem' }, accountNumber: { text: '0007 0000 1234 5678' } },
  balance: { amount: 1234.56, currency: 'EUR' },
};
const PRIVATE: AccountListItemProps = {
  ...ACCOUNT,
  balance: { amount: -87.4, currency: 'EUR', privacy: true, textModePrivacy: 'Show balance' },
};
const GAP = '8px';

const Accounts = (props: AccountListItemProps) => {
  const [presses, count] = useState(0);
  const press = () => count(presses + 1);
  return (
    <View styles={{ flexDirection: 'column' }}>
      <AccountListItem {...ACCOUNT} {...props} mainAccount endContent={chevron} onPress={press} divider />
      <AccountListItem {...PRIVATE} {...props} onPress={press} divider />
      <AccountListItem {...PRIVATE} {...props} />
      <Typography>{`Pressed ${presses} times`}</Typography>
    </View>
  );
};

export const Page = () => (
  <View styles={{ flexDirection: 'column', gap: 24, maxWidth: 420 }}>
    <Accounts />
    <Accounts variant="dark" radius />
    <AccountListItem
      shadow
      radius
      startContent={{ content: { icon: { source: Calendar.Outline } } }}
      middleContent={{
        info: { text: 'Tomorrow' },
        title: { text: 'A title that is much too long for a single line of this row' },
        text: { text: 'Standing order', colorToken: 'secondary-light' },
        label: { text: 'Monthly' },
      }}
      endContent={{ content: <Checkbox size="xSmall" accessibility={{ accessibilityLabel: 'Standing order' }} /> }}
    />
    <List
      divider={{ inside: true }}
      items={[
        { children: <Typography>Padding of the theme</Typography> },
        { children: <Typography>Padding of its own</Typography>, paddingHorizontal: 48 },
        { children: <Typography>The last</Typography> },
      ]}
    />
    <List.Item mode="fullscreen" onPress={() => {}} divider>
      <List.RoundIcon icon={{ source: Calendar.Outline }} listContent={{ marginRight: 16 }} />
      <List.Content flexDirection="column" flex={1}>
        <Typography appearance="body-100-02">Full width</Typography>
        <Typography>With a line to the edges</Typography>
      </List.Content>
      <List.Avatar size="small" source={picture} favorite={{ visible: true }} />
    </List.Item>
    <List.Masonry
      gapRight={GAP}
      gapBottom={GAP}
      items={['Rent', 'Food', 'Holidays', 'Insurance', 'Telephone', 'Energy', 'Presents'].map((text) => (
        <View key={text} sx={{ bg: 'color_01.70', p: 's4' }}>
          <Typography>{text}</Typography>
        </View>
      ))}
    />
  </View>
);
