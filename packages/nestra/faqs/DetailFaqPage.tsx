import type { TypographyAppearance } from '@component-factory/base';
import { Typography } from '@component-factory/components';
import { ContainerWhiteGrow, createLook, Header } from '@vantor/core/screen-kit';
import { ScrollView } from 'react-native';
import type { NestraPaths } from '#routes/NestraPaths.ts';
import { useNestraNavigation } from '#routes/useNestraNavigation.ts';
import { useNestraRoute } from '#routes/useNestraRoute.ts';
import { TitleFaqs } from './TitleFaqs.tsx';

const useAppearance = createLook<TypographyAppearance>({ tvq: 'body-100-02', qx: 'body-100-01' });

/** A question with its answer, above the page of all questions. */
export const DetailFaqPage = () => {
  const { question, answer } = useNestraRoute<typeof NestraPaths.NESTRA_DETAIL_FAQ>().params.faqQA;
  const { pop } = useNestraNavigation();
  return (
    <ContainerWhiteGrow>
      <Header onPressClose={() => pop(2)} />
      <ScrollView>
        <TitleFaqs>{question}</TitleFaqs>
        <Typography appearance={useAppearance()} sx={{ mh: 's7', mb: 's7' }}>
          {answer}
        </Typography>
      </ScrollView>
    </ContainerWhiteGrow>
  );
};
