import { Box } from '@component-factory/base';
import { ComposedElement, Typography } from '@component-factory/components';
import { Edit } from '@component-factory/icons/aurelle';
import { type CycleProperty, PropertyValue } from '#operation-properties/index.ts';
import { HighlightCard } from './HighlightCard.tsx';

/** The transaction's cycle, and that it can be changed. */
export const Step3Cycles = ({ property }: { property: CycleProperty }) => (
  <HighlightCard>
    <Box styles={{ alignItems: 'center', justifyContent: 'space-between', width: '100%' }} sx={{ gap: 's6' }}>
      <Box styles={{ flexDirection: 'column', flex: 1 }} sx={{ gap: 's2' }}>
        <Typography appearance="microcopy-100-02" sx={{ color: 'color_01.300' }}>
          {property.label}
        </Typography>
        <PropertyValue item={property} />
      </Box>
      <ComposedElement size="small" mode="full" fill="color_02.100" icon={{ source: Edit.Outline }} />
    </Box>
  </HighlightCard>
);
