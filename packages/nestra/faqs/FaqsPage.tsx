import { ChipsCarousel, ContainerWhiteGrow, Header } from '@vantor/core/screen-kit';
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { TryAgain } from '#components/TryAgain.tsx';
import type { NestraPaths } from '#routes/NestraPaths.ts';
import { useNestraRoute } from '#routes/useNestraRoute.ts';
import type { NestraRootState } from '#state/NestraRootState.ts';
import { NestraActions } from '#state/nestraSlice.ts';
import { Questions } from './Questions.tsx';
import { TitleFaqs } from './TitleFaqs.tsx';

/** Frequent questions, by topic. */
export const FaqsPage = () => {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const { selectedFaqCategory } = useNestraRoute<typeof NestraPaths.NESTRA_FAQS>().params ?? {};
  const topics = useSelector(({ appState }: NestraRootState) => appState.nestra.faqs);
  const hasFailed = useSelector(({ appState }: NestraRootState) => appState.nestra.hasFaqsFailure);
  const [pressed, setPressed] = useState<number>();

  const isMissing = !topics;
  useEffect(() => {
    if (isMissing) dispatch(NestraActions.getFaqsRequest());
  }, [dispatch, isMissing]);

  const opened = selectedFaqCategory ? topics?.findIndex(({ id }) => id === selectedFaqCategory) : 0;
  const selected = pressed ?? opened ?? 0;
  return (
    <ContainerWhiteGrow>
      <Header headerTitle={t('nestra.faqs.header')} />
      <ScrollView>
        <TitleFaqs>{t('nestra.faqs.title')}</TitleFaqs>
        {hasFailed && <TryAgain onPress={() => dispatch(NestraActions.getFaqsRequest())} />}
        {topics && (
          <>
            <ChipsCarousel items={topics.map(({ name }) => name)} indexSelected={selected} onPressChip={setPressed} />
            <Questions faqs={topics[selected]?.faqs ?? []} />
          </>
        )}
      </ScrollView>
    </ContainerWhiteGrow>
  );
};
