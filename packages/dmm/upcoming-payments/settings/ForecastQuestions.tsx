import { Box, type ColorValue, type IconForm, type TypographyAppearance } from '@component-factory/base';
import { AccordionItem, ComposedElement, Typography } from '@component-factory/components';
import { NavDown, NavUp } from '@component-factory/icons/aurelle';
import { ChevronDown, ChevronUp } from '@component-factory/icons/solenne';
import { createLook } from '@vantor/core/screen-kit';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { DmmFirebaseActionEventsCreators } from '#analytics/index.ts';
import { FrequentlyAskedQuestionContextEnum } from '#enums/FrequentlyAskedQuestionContextEnum.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { selectFaqsByContextId } from '#state/faqs/selectors.ts';

interface Look {
  questionsAppearances: Record<'title' | 'itemHeader' | 'itemBody', TypographyAppearance>;
  questionsIcons: { open: IconForm; closed: IconForm; color?: ColorValue };
}

const useLook = createLook<Look>({
  tvq: {
    questionsAppearances: { title: 'subtitle-200-04', itemHeader: 'body-100-03', itemBody: 'microcopy-100-02' },
    questionsIcons: { open: NavUp.Outline, closed: NavDown.Outline },
  },
  qx: {
    questionsAppearances: { title: 'subtitle-200-01', itemHeader: 'body-100-02', itemBody: 'microcopy-100-01' },
    questionsIcons: { open: ChevronUp.Outline, closed: ChevronDown.Outline, color: 'color_01.100' },
  },
});

const events = DmmFirebaseActionEventsCreators.widgetUpcomingPaymentsDefinitions;
const CONTEXT = { contextId: FrequentlyAskedQuestionContextEnum.PAYMENT_AGENDA_FORECAST };
const selectQuestions = (state: DmmRootState) => selectFaqsByContextId(state, CONTEXT);

/** What customers ask about estimated payments. The first answer is open, or the others are. */
export const ForecastQuestions = () => {
  const { t } = useTranslation();
  const { questionsAppearances: appearances, questionsIcons: icons } = useLook();
  const questions = useSelector(selectQuestions);
  const [isFirstOpen, setIsFirstOpen] = useState(true);
  return (
    <Box styles={{ flexGrow: 1, flexDirection: 'column' }} sx={{ bg: 'color_01.60', p: 's7', gap: 's6' }}>
      <Typography appearance={appearances.title}>{t('DMM.generalViewDetail.upcomingPaymentsSettings.question')}</Typography>
      <Box styles={{ flexDirection: 'column', overflow: 'hidden' }} sx={{ bg: 'color_01.50', br: 'xxxSmall' }}>
        {questions.map(({ idNumber, question, answer }, index) => {
          const isOpen = isFirstOpen === (index === 0);
          const press = () => {
            if (isOpen) events.close();
            else events.open();
            setIsFirstOpen(!isFirstOpen);
          };
          return (
            <AccordionItem
              key={idNumber}
              expanded={isOpen}
              disableOnPress
              onPress={press}
              divider={index < questions.length - 1}
              header={{
                startContent: {
                  containerProps: { padding: 16 },
                  content: (
                    <Box styles={{ alignItems: 'center', justifyContent: 'space-between', gap: 16 }}>
                      <Typography appearance={appearances.itemHeader} styles={{ flexShrink: 1 }}>
                        {question}
                      </Typography>
                      <ComposedElement size="xSmall" icon={{ source: isOpen ? icons.open : icons.closed }} fill={icons.color} />
                    </Box>
                  ),
                },
              }}
              body={{
                containerProps: { paddingHorizontal: 16, paddingBottom: 16 },
                content: <Typography appearance={appearances.itemBody}>{answer}</Typography>,
              }}
            />
          );
        })}
      </Box>
    </Box>
  );
};
