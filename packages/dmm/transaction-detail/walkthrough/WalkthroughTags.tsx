import { noop } from 'es-toolkit';
import { useTranslation } from 'react-i18next';
import { AddTag, DetailTag, TagsFrame } from '#operation-properties/index.ts';

interface WalkthroughTagsProps {
  showDivider?: boolean;
  isHighlighted?: boolean;
}

/** What tags look like. */
export const WalkthroughTags = ({ showDivider, isHighlighted }: WalkthroughTagsProps) => {
  const { t } = useTranslation();
  return (
    <TagsFrame showDivider={showDivider} isInCard={isHighlighted}>
      <DetailTag tagId="" tagName={t('DMM.walkthroughTransactions.tags.tagName')} onDeleteTag={noop} />
      <AddTag disablePress />
    </TagsFrame>
  );
};
