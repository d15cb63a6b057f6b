import { Box } from '@component-factory/base';
import { TextBlock } from '@component-factory/components';
import { useFocusEffect } from '@react-navigation/native';
import { ContainerWhiteGrow, usePreventBack } from '@vantor/core/screen-kit';
import { useCallback } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView } from 'react-native';
import Animated, { FadeInUp } from 'react-native-reanimated';
import { NestraFirebaseScreenEventsCreators } from '#analytics/index.ts';
import type { NestraPaths } from '#routes/NestraPaths.ts';
import { useNestraRoute } from '#routes/useNestraRoute.ts';
import { ANIMATION_AMOUNT_DELAY, ANIMATION_BUTTONS_DELAY } from './conclusionTimes.ts';
import { TransferImagesAnimation } from './TransferImagesAnimation.tsx';
import { TransferProofButton } from './TransferProofButton.tsx';
import { WithdrawMoneyConclusionButtons } from './WithdrawMoneyConclusionButtons.tsx';
import { WithdrawMoneyConclusionTexts } from './WithdrawMoneyConclusionTexts.tsx';

const AMOUNT = FadeInUp.delay(ANIMATION_AMOUNT_DELAY);
const BUTTONS = FadeInUp.delay(ANIMATION_BUTTONS_DELAY);

/** Tells that the money has left the vault. There is no way back from here. */
export const WithdrawMoneyConclusionPage = () => {
  const { t } = useTranslation();
  const { params } = useNestraRoute<typeof NestraPaths.NESTRA_OPERATIONS_WITHDRAW_MONEY_CONCLUSION>();
  const { idTransfer, destination, sourceImage, destinationImage, transferSimulationInformation } = params;
  const { amount, isAccountingTransfer } = transferSimulationInformation;
  usePreventBack({ skipBack: true });
  useFocusEffect(
    useCallback(() => {
      const { withdrawMoneyFinToAccount, withdrawMoneyFinToVault } = NestraFirebaseScreenEventsCreators;
      if (isAccountingTransfer) withdrawMoneyFinToAccount();
      else withdrawMoneyFinToVault();
    }, [isAccountingTransfer]),
  );
  return (
    <ContainerWhiteGrow>
      <ScrollView contentContainerStyle={{ flexGrow: 1, justifyContent: 'space-between' }}>
        <Box styles={{ flexDirection: 'column' }} sx={{ ph: 's7', gap: 's8' }}>
          <TransferImagesAnimation sourceImage={sourceImage} destinationImage={destinationImage} isToAccount={isAccountingTransfer} />
          <WithdrawMoneyConclusionTexts destination={destination} />
          <Animated.View entering={AMOUNT}>
            <Box styles={{ flexDirection: 'column' }} sx={{ gap: 's7' }}>
              {amount > 0 && <TextBlock content={{ type: 'values', size: 'xxLarge', floatValue: amount, suffix: t('nestra.currency') }} />}
              {isAccountingTransfer && <TransferProofButton idTransfer={idTransfer} />}
            </Box>
          </Animated.View>
        </Box>
        <Animated.View entering={BUTTONS}>
          <WithdrawMoneyConclusionButtons destination={destination} transferSimulationInformation={transferSimulationInformation} />
        </Animated.View>
      </ScrollView>
    </ContainerWhiteGrow>
  );
};
