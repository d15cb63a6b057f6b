import { Box } from '@component-factory/base';
import { ComposedElement, DividerLine, NavigationList, Typography } from '@component-factory/components';
import { NavRight } from '@component-factory/icons/aurelle';
import { ChevronRight } from '@component-factory/icons/solenne';
import { withMultiApp } from '@vantor/core/screen-kit';
import type { Faq } from '#records/types.ts';
import { NestraPaths } from '#routes/NestraPaths.ts';
import { useNestraNavigation } from '#routes/useNestraNavigation.ts';

interface QuestionsProps {
  faqs: readonly Faq[];
}

/** The first questions of a topic stand out. */
const FIRST = 3;

const useOpenAnswer = () => {
  const { navigate } = useNestraNavigation();
  return (faqQA: Faq) => () => navigate(NestraPaths.NESTRA_DETAIL_FAQ, { faqQA });
};

const QuestionsTvq = ({ faqs }: QuestionsProps) => {
  const openAnswer = useOpenAnswer();
  const rows = faqs.map((faq, index) => ({
    middleContent: { content: <Typography appearance={index < FIRST ? 'body-100-04' : 'body-100-02'}>{faq.question}</Typography> },
    endContent: { content: <ComposedElement size="small" icon={{ source: NavRight.Fill }} fill="color_01.500" /> },
    onPress: openAnswer(faq),
  }));
  return <NavigationList divider items={rows} />;
};

const QuestionQx = ({ faq, isFirst }: { faq: Faq; isFirst: boolean }) => {
  const openAnswer = useOpenAnswer();
  return (
    <Box
      styles={{ alignItems: 'center', justifyContent: 'space-between' }}
      sx={isFirst ? { p: 's6', mb: 's4', gap: 's6', br: 'xxxSmall', bg: 'color_01.60' } : { pv: 's6', gap: 's6' }}
      onPress={openAnswer(faq)}
      accessibility={{ accessibilityRole: 'button' }}
    >
      <Typography appearance={isFirst ? 'body-100-02' : 'body-100-01'} alternativeStyleProperties={{ flexShrink: 1 }}>
        {faq.question}
      </Typography>
      <ComposedElement size="xxSmall" icon={{ source: ChevronRight.Fill }} fill="color_01.500" />
    </Box>
  );
};

const QuestionsQx = ({ faqs }: QuestionsProps) => (
  <Box styles={{ flexDirection: 'column' }} sx={{ mh: 's7', mb: 's7' }}>
    {faqs.map((faq, index) => (
      // oxlint-disable-next-line react/no-array-index-key -- a question may stand in two topics
      <Box key={index} styles={{ flexDirection: 'column' }}>
        <QuestionQx faq={faq} isFirst={index < FIRST} />
        {index >= FIRST && <DividerLine surface="onDefault" />}
      </Box>
    ))}
  </Box>
);

/** The questions of a topic; each opens its answer. */
export const Questions = withMultiApp({ tvq: QuestionsTvq, qx: QuestionsQx });
