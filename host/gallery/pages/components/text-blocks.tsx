import { INPUT_MASKS, View } from '@component-factory/base';
import { InputTextBlock, type InputTextBlockProps, Typography } from '@component-factory/components';
import { useState } from 'react';

const AMOUNT = { placeholder: '0', inputMode: 'decimal', useMaskedValue: true } as const;
const dots = () => INPUT_MASKS.CURRENCY_BASE({ thousandsSeparator: '.', decimalScale: 2, min: 0, max: 9_999_999 });

const Owned = (props: InputTextBlockProps) => {
  const [value, setValue] = useState(props.value ?? '');
  return <InputTextBlock {...props} value={value} onChange={setValue} />;
};

export const Page = () => (
  <View styles={{ flexDirection: 'column', gap: 24, maxWidth: 420 }}>
    <InputTextBlock {...AMOUNT} name="Amount" mask={dots()} suffix="€" showDefaultActionElement={false} />
    <Owned {...AMOUNT} name="Budget" value="1.250,5" mask={dots()} size="xLarge" suffix="EUR" />
    <Owned name="Name" size="medium" placeholder="Name of the vault" maxLength={24} showCharacterCounter />
    <InputTextBlock name="Long" defaultValue="A name that is far too long for the width of a phone" />
    <InputTextBlock name="Secret" size="xLarge" defaultValue="1234" secureTextEntry errorMessage={['Not the right number']} />
    <InputTextBlock
      name="At the start"
      size="medium"
      justifyContent="flex-start"
      defaultValue="At the start"
      infoMessage={['With a note', <Typography key="element">and an element</Typography>]}
    />
    <InputTextBlock name="Not editable" size="medium" defaultValue="Not editable" editable={false} />
  </View>
);
