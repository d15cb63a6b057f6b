import { useHandler } from '@component-factory/base';
import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { AuthErrorType } from '@vantor/business-kit/credentials';
import type { ServiceErrors } from '@vantor/core/api';
import { getRefusal } from '@vantor/core/errors';
import { useCallback, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { type ChangeOutcome, doubtGone, Refusal, toTold } from '#service/ChangeOutcome.ts';
import { NestraService } from '#service/NestraService.ts';
import type { MoneyChange } from '#service/toLateWords.ts';
import { useClosingCheck } from '#vault-changes/useClosingCheck.ts';
import type { SimulationInfo } from './types.ts';

/**
 * What the service gets ready for a confirmation, and the customer is shown. It keeps one thing for each customer, whichever page or session
 * asked last, and a confirmation carries that out: so it's got ready once more right before the first request that may be tied to it, which
 * is the one for a code, or else the change itself.
 *
 * `prepare` rejects if the answer is of something else. What isn't `known` is asked when the page opens.
 */
export const usePreparation = <Info extends SimulationInfo, Known extends Info | undefined>(prepare: () => Promise<Info>, known: Known) => {
  const { t } = useTranslation();
  const { isFocused } = useNavigation();
  const checkClosing = useClosingCheck();
  const [simulationInfo, setSimulationInfo] = useState<Info | Known>(known);
  const [hasFailed, setHasFailed] = useState(false);
  const readyForCode = useRef<Promise<void>>(undefined);

  const begin = useHandler(async () => {
    if (simulationInfo) return;
    setHasFailed(false);
    try {
      setSimulationInfo(await prepare());
    } catch (error) {
      const refusal = getRefusal(error);
      if (refusal && (await checkClosing(refusal))) return;
      // The page tells it, and offers another try; only the service’s own words come on top.
      if (isFocused()) NestraService.handleError(error as ServiceErrors);
      setHasFailed(true);
    }
  });
  useFocusEffect(useCallback(() => void begin(), [begin]));

  /** Throws a `Refusal` if it can't be made as it was shown. */
  const renew = async () => {
    const renewed = await NestraService.prepareAlone(prepare).catch((failure: unknown) => {
      const refusal = getRefusal(failure);
      // Another session has asked for something else in the same instant.
      const isLost = refusal?.code === AuthErrorType.NoProcessInCache;
      throw toTold(new Refusal(!refusal || isLost ? { errorMessage: t('nestra.lateOutcome.unchanged') } : refusal), t);
    });
    setSimulationInfo(renewed);
    if (!Object.is(renewed.commissions ?? 0, simulationInfo?.commissions ?? 0)) throw new Refusal({ errorMessage: t('nestra.otherCosts') });
  };
  /** Right before a code is asked for: it may count only for what is ready by then, so nothing is got ready again before the next code. */
  const getReady = () => {
    const ready = renew().catch((refusal: unknown) => {
      if (readyForCode.current === ready) readyForCode.current = undefined;
      throw refusal;
    });
    readyForCode.current = ready;
    return ready;
  };
  /** Sends what the customer has authorised. Throws a `Refusal` if it can't be made as it was shown. */
  const carryOut = async <Data>(change: MoneyChange, send: () => Promise<ChangeOutcome<Data>>): Promise<ChangeOutcome<Data>> => {
    await (readyForCode.current ?? renew()).finally(NestraService.leaveUntold(change));
    return doubtGone(await send());
  };
  return { simulationInfo, hasFailed: hasFailed && !simulationInfo, retry: () => void begin(), getReady, carryOut };
};
