import { Box, pxToNumber } from '@component-factory/base';
import { SearchInput } from '@component-factory/components';
import { ChipsCarousel, type ChipsCarouselProps, createLook, useDesignSystemTheme } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { DmmFirebaseActionEventsCreators } from '#analytics/index.ts';
import { getFrequentlyAskedQuestionsStructure } from '#state/faqs/selectors.ts';

interface FaqsFiltersProps {
  /** Absent for all topics. */
  topicId?: string;
  onSearch: (searchText: string) => void;
  onChooseTopic: (topicId?: string) => void;
}

const events = DmmFirebaseActionEventsCreators.faqs;

const useLook = createLook<Pick<ChipsCarouselProps, 'chipsStyles' | 'chipsStylesPressed'>>({
  tvq: { chipsStyles: { size: 'medium' } },
  qx: { chipsStyles: { appearance: 'primary', size: 'small' }, chipsStylesPressed: { appearance: 'secondary' } },
});

/** Narrow the questions by their words and by topic. */
export const FaqsFilters = ({ topicId, onSearch, onChooseTopic }: FaqsFiltersProps) => {
  const { t } = useTranslation();
  const { spacing } = useDesignSystemTheme();
  const topics = useSelector(getFrequentlyAskedQuestionsStructure);
  const choose = (index: number) => {
    const topic = topics[index - 1];
    events.filter(topic?.description);
    onChooseTopic(topic?.id);
  };
  return (
    <>
      <Box sx={{ mh: 's7' }}>
        <SearchInput
          placeholder={t('DMM.faqs.searchField')}
          onChangeValue={onSearch}
          onClear={() => onSearch('')}
          onFocus={() => events.search()}
        />
      </Box>
      <ChipsCarousel
        {...useLook()}
        marginHorizontalCarousel={pxToNumber(spacing.s7)}
        items={[t('DMM.faqs.firstFilter'), ...topics.map(({ description }) => description)]}
        indexSelected={topics.findIndex(({ id }) => id === topicId) + 1}
        onPressChip={choose}
      />
    </>
  );
};
