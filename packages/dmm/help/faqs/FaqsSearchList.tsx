import { Box, type TypographyAppearance } from '@component-factory/base';
import { Typography } from '@component-factory/components';
import { createLook } from '@vantor/core/screen-kit';
import { useEffect, useEffectEvent, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useWindowDimensions, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedScrollHandler } from 'react-native-reanimated';
import { useDispatch, useSelector } from 'react-redux';
import { DashboardEmptyState } from '#components/empty-state/DashboardEmptyState.tsx';
import { RequestState } from '#constants/RequestState.ts';
import { DMMActions } from '#state/actions.ts';
import { selectFaqsEntireState } from '#state/faqs/selectors.ts';
import { FaqButtonHelp } from './FaqButtonHelp.tsx';
import { FaqsFilters } from './FaqsFilters.tsx';
import { FaqsList } from './FaqsList.tsx';
import { FaqsMissing } from './FaqsMissing.tsx';
import { FaqsTours } from './FaqsTours.tsx';
import { useFilteredFaqs } from './useFilteredFaqs.ts';
import { useSearchOnTop } from './useSearchOnTop.ts';

const useLook = createLook<Record<'title' | 'listTitle', TypographyAppearance>>({
  tvq: { title: 'headline-75-02', listTitle: 'subtitle-100-04' },
  qx: { title: 'headline-100-01', listTitle: 'headline-75-02' },
});

/** The flow asks for the questions along with the dashboard. */
const useMissingFaqs = () => {
  const dispatch = useDispatch();
  const { requestState } = useSelector(selectFaqsEntireState);
  const ask = useEffectEvent(() => {
    const isMissing = requestState === RequestState.IDLE || requestState === RequestState.ERROR;
    if (isMissing) dispatch(DMMActions.faqs.fetchFrequentlyAskedQuestionsRequest());
  });
  useEffect(() => ask(), []);
};

export const FaqsSearchList = ({ scrollY }: { scrollY: SharedValue<number> }) => {
  const { t } = useTranslation();
  const look = useLook();
  const { height } = useWindowDimensions();
  const [searchText, search] = useState('');
  const [topicId, chooseTopic] = useState<string>();
  const { frequentAskQuestionsList: questions } = useSelector(selectFaqsEntireState);
  const found = useFilteredFaqs(searchText, topicId);
  const { isWriting, measureUpper, shift } = useSearchOnTop(scrollY);
  const follow = useAnimatedScrollHandler(({ contentOffset }) => scrollY.set(contentOffset.y));
  useMissingFaqs();

  const hasQuestions = questions.length > 0;
  const isNothingFound = hasQuestions && found.length === 0;
  return (
    <Animated.ScrollView keyboardShouldPersistTaps="handled" scrollEventThrottle={16} onScroll={follow}>
      {/* While the customer writes, also a short list has room to stay where it is. */}
      <Animated.View style={[shift, isWriting && { paddingBottom: height }]}>
        <View onLayout={measureUpper}>
          <Typography accessibilityRole="header" appearance={look.title} sx={{ mh: 's7', mt: 's4', mb: 's7' }}>
            {t('DMM.faqs.title')}
          </Typography>
          <FaqsTours />
        </View>
        <Typography accessibilityRole="header" appearance={look.listTitle} sx={{ mh: 's7', mt: 's8', mb: 's6' }}>
          {t('DMM.faqs.titleListFaqs')}
        </Typography>
        {hasQuestions ? <FaqsFilters topicId={topicId} onSearch={search} onChooseTopic={chooseTopic} /> : <FaqsMissing />}
        {isNothingFound ? <DashboardEmptyState text={t('DMM.faqs.emptyStateTitle')} /> : <FaqsList filteredFaqs={found} />}
        <Box styles={{ justifyContent: isNothingFound ? 'center' : 'flex-start' }} sx={{ m: 's7' }}>
          <FaqButtonHelp />
        </Box>
      </Animated.View>
    </Animated.ScrollView>
  );
};
