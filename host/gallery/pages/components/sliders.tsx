import { Box } from '@component-factory/base';
import { Slider, Typography } from '@component-factory/components';
import { useState } from 'react';

const MARKS = [10, 20, 50, 100, 500].map((value) => ({ value }));

const Amounts = () => {
  const [amount, setAmount] = useState(50);
  return (
    <Box styles={{ flexDirection: 'column', width: '100%' }}>
      <Typography>{`${amount} EUR a month`}</Typography>
      <Slider
        value={amount}
        maxValue={200}
        step={5}
        onChangeValue={setAmount}
        minValueDescription="0 EUR"
        maxValueDescription="200 EUR"
        accessibility={{ accessibilityLabel: 'Amount' }}
      />
    </Box>
  );
};

const Marks = () => {
  const [mark, setMark] = useState(MARKS[2]);
  return (
    <Box styles={{ flexDirection: 'column', width: '100%' }}>
      <Typography>{`${mark?.value} EUR at once`}</Typography>
      <Slider
        marks={MARKS}
        value={mark?.value}
        shade="neutral"
        onChangeValue={setMark}
        accessibility={{ accessibilityLabel: 'Amounts to choose from' }}
      />
    </Box>
  );
};

export const Page = () => (
  <Box styles={{ flexDirection: 'column', gap: 32, width: '100%', padding: '24px' }}>
    <Amounts />
    <Marks />
    <Slider
      value={30}
      disabled
      minValueDescription="Less"
      maxValueDescription="More"
      accessibility={{ accessibilityLabel: 'Not to be changed' }}
    />
  </Box>
);
