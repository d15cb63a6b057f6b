import { Box } from '@component-factory/base';
import { useFocusEffect } from '@react-navigation/native';
import { ContainerWhiteGrow } from '@vantor/core/screen-kit';
import { useCallback, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView } from 'react-native';
import { DmmFirebaseActionEventsCreators, DmmFirebaseScreenEventsCreators } from '#analytics/index.ts';
import { HeaderBase } from '#components/header/HeaderBase.tsx';
import { SAVED_INVESTED_DETAIL_TRANSLATION_KEY } from '../constants.ts';
import { useSavedInvestedData } from '../useSavedInvestedData.ts';
import { AlertListHeader } from './AlertListHeader.tsx';
import { Chart } from './Chart.tsx';
import { Movements } from './Movements.tsx';
import { Sentence } from './Sentence.tsx';

/** What the customer put aside, month by month. */
export const SavedInvestedDetailPage = () => {
  const { t } = useTranslation();
  const { selectedCycleId, data, maxAmount } = useSavedInvestedData();
  const [chosenId, choose] = useState(selectedCycleId);
  const chosenIndex = data.findIndex(({ cycleId }) => cycleId === chosenId);
  // A month can go while the page is open, when accounts are analysed anew.
  const index = chosenIndex === -1 ? data.length - 1 : chosenIndex;
  const { cycleId = '', amount = 0 } = data[index] ?? {};
  const hasHistory = data.filter((month) => month.amount !== 0).length > 1;

  const select = (id: string) => {
    choose(id);
    DmmFirebaseActionEventsCreators.widgetSavings.select();
  };
  useFocusEffect(useCallback(() => DmmFirebaseScreenEventsCreators.widgetSavings(), []));
  return (
    <ContainerWhiteGrow>
      <HeaderBase iconLeft title={t(`${SAVED_INVESTED_DETAIL_TRANSLATION_KEY}.header`)} />
      <ScrollView>
        <Box styles={{ flexDirection: 'column' }} sx={{ ph: 's7', pt: 's7', pb: 's9', gap: 's7' }}>
          <Sentence amount={amount} previousAmount={data[index - 1]?.amount} />
          {!hasHistory && <AlertListHeader months={data} />}
        </Box>
        <Chart months={data} selectedCycleId={cycleId} maxAmount={maxAmount} onMonthBarPress={select} />
        <Movements cycleId={cycleId} />
      </ScrollView>
    </ContainerWhiteGrow>
  );
};
