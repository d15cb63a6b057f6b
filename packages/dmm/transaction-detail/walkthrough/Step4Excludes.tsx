import { ExclusionRow } from '../exclusion/ExclusionRow.tsx';
import { HighlightCard } from './HighlightCard.tsx';

export const Step4Excludes = () => (
  <HighlightCard>
    <ExclusionRow on={false} />
  </HighlightCard>
);
