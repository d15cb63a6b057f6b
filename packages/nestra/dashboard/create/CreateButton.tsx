import { Plus } from '@component-factory/icons/aurelle';
import { PlusLight } from '@component-factory/icons/solenne';
import { createLook } from '@vantor/core/screen-kit';
import { DebounceRoundButtonExpanded } from '@vantor/core/widgets/expandable-round-button';
import { useTranslation } from 'react-i18next';

interface CreateButtonProps {
  /** It shows its label. */
  isExpanded?: boolean;
  onPress?: () => void;
}

const ANIMATION_TIME = 300;
const useLook = createLook({
  tvq: { minimizedContent: { type: 'icon', source: Plus.Fill }, size: 'large', expandDirection: 'toLeft' },
  qx: { minimizedContent: { type: 'icon', source: PlusLight.Fill }, size: 'medium', expandDirection: 'toRight' },
} as const);

export const CreateButton = ({ isExpanded = true, onPress }: CreateButtonProps) => (
  <DebounceRoundButtonExpanded
    {...useLook()}
    testID="nestra-dashboard-create-button"
    appearance="primary"
    animationTime={ANIMATION_TIME}
    expandedContent={useTranslation().t('nestra.dashboard.createButton')}
    mode={isExpanded ? 'expanded' : 'collapsed'}
    onPress={onPress}
  />
);
