import { Box, useScreenDimensions } from '@component-factory/base';
import { xor } from 'es-toolkit';
import { useEffect, useEffectEvent, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { CollapseButton } from '#components/collapse-button/CollapseButton.tsx';
import { getAllTags } from '#state/tags/selectors.ts';
import { convertTagsDictionaryToArray } from '#utilities/convertTagsDictionaryToArray.ts';
import { SectionTitle } from '../SectionTitle.tsx';
import { getCollapsedTags } from './getCollapsedTags.ts';
import { SingleTag } from './SingleTag.tsx';

const INSET = 24;

interface TagsFilterProps {
  tagIdsSelected: string[];
  onSubmitTags: (tagIds: string[]) => void;
  /** Of the page. */
  scrollToBottom: () => void;
}

/** The customer's tags, to choose some; nothing without any. */
export const TagsFilter = ({ tagIdsSelected, onSubmitTags, scrollToBottom }: TagsFilterProps) => {
  const { t } = useTranslation();
  const { width } = useScreenDimensions();
  const tags = convertTagsDictionaryToArray(useSelector(getAllTags));
  const [isExpanded, setIsExpanded] = useState(false);
  const collapsedTags = getCollapsedTags(tags, width - INSET);

  const toggle = () => {
    scrollToBottom();
    setIsExpanded(!isExpanded);
  };
  const showAll = useEffectEvent(scrollToBottom);
  useEffect(() => {
    if (isExpanded) showAll();
  }, [isExpanded]);

  if (tags.length === 0) return null;
  return (
    <Box styles={{ flexDirection: 'column' }} sx={{ ph: 's7', gap: 's4' }}>
      <SectionTitle>{t('DMM.tags.tags')}</SectionTitle>
      <Box styles={{ flexWrap: 'wrap', columnGap: 8 }}>
        {(isExpanded ? tags : collapsedTags).map(({ id }) => (
          <SingleTag
            key={id}
            tagId={id}
            isSelected={tagIdsSelected.includes(id)}
            handlePressTag={() => onSubmitTags(xor(tagIdsSelected, [id]))}
          />
        ))}
      </Box>
      {tags.length > collapsedTags.length && (
        <CollapseButton
          isCollapsed={!isExpanded}
          collapsedText={t('DMM.tags.seeAllTags')}
          expandedText={t('DMM.tags.seeLessTags')}
          onPress={toggle}
        />
      )}
    </Box>
  );
};
