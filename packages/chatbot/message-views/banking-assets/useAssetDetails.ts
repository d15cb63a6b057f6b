/*
 * Loads the detail lines of an asset on demand and keeps them with a status, which is undefined
 * both before the first load and after a successful one.
 */
import { useState } from 'react';
import { ActionFlowTypeModelEnum } from '#enums/ActionFlowTypeModelEnum.ts';
import type { BankingAsset, BankingAssetDetail } from '#messages/index.ts';
import { CBService } from '#service/CBService.ts';

const NONE: readonly BankingAssetDetail[] = [];

/**
 * Reads the first message of the reply only. No message, another kind of component or a missing
 * list gives an empty list, not an error.
 */
const fetchDetails = async ({ assetType, selectAssetId }: BankingAsset) => {
  const action = { type: ActionFlowTypeModelEnum.BankingAssetDetails, assetDetails: { assetType, selectAssetId } };
  const { messages } = await CBService.processAction({ action }, true);
  const component = messages[0]?.component;
  return component && 'bankingAssetDetails' in component ? (component.bankingAssetDetails?.assetDetails ?? NONE) : NONE;
};

/** The lines on an asset, once they are asked for. */
export const useAssetDetails = (asset: BankingAsset) => {
  const [details, setDetails] = useState(NONE);
  const [status, setStatus] = useState<'loading' | 'failed'>();

  const loadDetails = async () => {
    // Ignores calls during a load and once there are lines. After a failure or an empty result the
    // next call asks again.
    if (status === 'loading' || details.length > 0) return;
    setStatus('loading');
    try {
      setDetails(await fetchDetails(asset));
      setStatus(undefined);
    } catch {
      setStatus('failed');
    }
  };
  return { details, status, loadDetails };
};
