import { HighlightCard } from './HighlightCard.tsx';
import { WalkthroughTags } from './WalkthroughTags.tsx';

export const Step2Tags = () => (
  <HighlightCard>
    <WalkthroughTags isHighlighted />
  </HighlightCard>
);
