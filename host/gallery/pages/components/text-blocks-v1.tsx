import { Box, INPUT_MASKS } from '@component-factory/base';
import { InputTextBlock, type InputTextBlockV1Props } from '@component-factory/components';
import { AurelleIconSet } from '@component-factory/icons';
import { useState } from 'react';

const { V1 } = InputTextBlock;
const EDIT = { icon: AurelleIconSet.Edit.Outline };
const dots = INPUT_MASKS.CURRENCY_BASE({ thousandsSeparator: '.', decimalScale: 2, min: 0, max: 9_999_999 });

const Owned = ({ input, ...props }: InputTextBlockV1Props) => {
  const [value, setValue] = useState(input?.value);
  return <V1 {...props} input={{ ...input, value, onChange: setValue }} />;
};

export const Page = () => (
  <Box styles={{ flexDirection: 'column', gap: 24, width: '100%', maxWidth: 420 }}>
    <Owned input={{ value: 1250.5, mask: dots, web: { name: 'Amount' } }} suffix="€" actionIcon={EDIT} />
    <V1
      size="xLarge"
      fontWeight="semiStrong"
      input={{ placeholder: 'Name of the vault', maxLength: 24, web: { name: 'Name' } }}
      actionIcon={EDIT}
    />
    <V1
      size="medium"
      input={{ defaultValue: 'A name that is far too long for the width of a phone', web: { name: 'Long' } }}
      suffix="EUR"
      actionIcon={EDIT}
      additionalInfo={{ errorMessage: ['Too long', 'Not a name'] }}
    />
    <V1
      size="medium"
      alignItems="flex-start"
      input={{ defaultValue: 'Not editable', editable: false, web: { name: 'Fixed' } }}
      additionalInfo={{ infoMessage: ['With a note'] }}
    />
  </Box>
);
