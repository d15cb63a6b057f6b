import { Box } from '@component-factory/base';
import { Typography } from '@component-factory/components';
import { AurelleIconSet } from '@component-factory/icons';
import { DebounceRoundButtonExpanded, type DebounceRoundButtonExpandedProps, TouchableFeedback } from '@vantor/core/widgets';
import { useState } from 'react';

const PLUS = { type: 'icon', source: AurelleIconSet.Plus.Fill } as const;
const ROW = { gap: 16, alignItems: 'center', flexWrap: 'wrap' } as const;
const APPEARANCES = ['primary', 'secondary', 'tertiary'] as const;
const BAR = { width: 40, height: 80, borderRadius: 8, backgroundColor: '#BBDDF5' } as const;

const Create = (props: Partial<DebounceRoundButtonExpandedProps>) => {
  const [isExpanded, expand] = useState(true);
  return (
    <DebounceRoundButtonExpanded
      mode={isExpanded ? 'expanded' : 'collapsed'}
      expandedContent="Criar objetivo"
      minimizedContent={PLUS}
      animationTime={300}
      onPress={() => expand(!isExpanded)}
      {...props}
    />
  );
};

export const Page = () => {
  const [month, setMonth] = useState('');
  return (
    <Box styles={{ flexDirection: 'column', gap: 24, minHeight: 600 }}>
      {(['light', 'dark'] as const).map((variant) => (
        <Box key={variant} sx={{ bg: variant === 'dark' ? 'color_01.400' : 'color_01.60', p: 's6' }} styles={ROW}>
          {APPEARANCES.map((appearance) => (
            <Create key={appearance} variant={variant} appearance={appearance} />
          ))}
          <Create variant={variant} disabled />
          <Create variant={variant} appearance="secondary" minimizedContent={{ type: 'text', text: '128', iconContrastFill: true }} />
        </Box>
      ))}
      <Box styles={ROW}>
        <Create size="small" />
        <Create size="large" expandDirection="toLeft" />
      </Box>
      <Box styles={{ gap: 8 }}>
        {['Jan', 'Fev', 'Mar'].map((name) => (
          <TouchableFeedback
            key={name}
            accessibility={{ accessibilityLabel: name }}
            defaultStyles={BAR}
            styles={{ pressed: { opacity: 0.7 } }}
            selected={name === month}
            onPress={() => setMonth(name)}
          />
        ))}
        <Typography>{month}</Typography>
      </Box>
      <Create floating positions={{ right: 24, bottom: 24 }} size="large" expandDirection="toLeft" />
    </Box>
  );
};
