/*
 * Draws one bank asset: picture, title and total in the header, and in the body the rows that
 * useAssetDetails loads on opening. Pressing the header redirects to the account's details,
 * pressing the arrow loads and opens. While a status is set the body shows skeletons or a link to
 * try again; without one, the loaded details become rows, and their info buttons hand title and
 * description to onDetailPress.
 */
import { Images } from '@component-factory/theme-aurelle/assets';
import { Link } from '@component-factory/components';
import { useFetch } from '@vantor/core/loading';
import { ImageHelper } from '@vantor/core/screen-kit/images';
import { formatAccountNumber } from '@vantor/core/utilities';
import { useTranslation } from 'react-i18next';
import { AssetTypeModel } from '#enums/AssetTypeModel.ts';
import { type BankingAsset, type BankingAssetDetail, readAmount } from '#messages/index.ts';
import { useRedirectOnceSaved } from '#redirects/useRedirectOnceSaved.ts';
import { useCodedText } from '#texts/useCodedText.ts';
import { AccountTitle } from '../balance/AccountTitle.tsx';
import type { BalanceRow } from '../balance/BalanceRows.tsx';
import { ExpandableAccountItem } from '../balance/ExpandableAccountItem.tsx';
import { useTransactionsLink } from '../balance/useTransactionsLink.ts';
import { AssetDetailSkeleton } from './AssetDetailSkeleton.tsx';
import { AssetTotalAmount } from './AssetTotalAmount.tsx';
import { useAssetDetails } from './useAssetDetails.ts';

interface BankAssetItemProps {
  asset: BankingAsset;
  isLast: boolean;
  onDetailPress: (title: string, description: string) => void;
  onAskForTransactions?: () => void;
}

/** The host's tab with an account's details. */
const DETAILS_TAB = 2;
/**
 * Two rows with a skeleton for a title and no balance, built once as they depend on no asset.
 */
const LOADING: readonly BalanceRow[] = [{ title: <AssetDetailSkeleton descriptionWidth={108} /> }, { title: <AssetDetailSkeleton /> }];

/** An asset that opens to its balances, limits or instalments. */
export const BankAssetItem = ({ asset, isLast, onDetailPress, onAskForTransactions }: BankAssetItemProps) => {
  const { t } = useTranslation();
  const textOf = useCodedText();
  const { id, name, accountNumber, assetType, selectAssetId, totalAmount, currency } = asset;
  // The logo fills in for as long as the fetch has no picture to give.
  const { data: image = Images.Logo } = useFetch(() => ImageHelper.fetchImage(asset));
  const { details, status, loadDetails } = useAssetDetails(asset);
  const { redirectOnceSaved, isOnItsWay } = useRedirectOnceSaved();
  // Called for investments too, since a hook can't be skipped; whether the link is shown is
  // decided in the body.
  const link = useTransactionsLink({ name, accountNumber, assetType, selectAssetId }, onAskForTransactions);
  // Settles two things below: an investment gets no transactions link, and opening it doesn't call
  // loadDetails.
  const hasMovements = assetType !== AssetTypeModel.Investment;

  // Turns a loaded detail into a row. The text key joins both types: an assetType of 'Account'
  // with a type of 'accountingBalance' would give chatbot.viewBalance.Account.accountingBalance,
  // and the same key ending in Detail holds the explanation.
  const toRow = ({ type, amount }: BankingAssetDetail): BalanceRow => {
    const key = `chatbot.viewBalance.${assetType}.${type}` as const;
    // An amount whose type has no text is still shown, under a general title.
    const title = textOf(key) ?? t('chatbot.viewBalance.otherAmount');
    const description = textOf(`${key}Detail`);
    // Without an explanation there is no info button, as the drawer would have nothing to say.
    return { title, balance: readAmount(amount), onInfoPress: description ? () => onDetailPress(title, description) : undefined };
  };
  // Replaces the rows after a failure. loadDetails accepts the new try because it only turns calls
  // away while loading or once there are lines.
  const retry = { title: <Link size="small" middleContent={t('chatbot.homePage.tryAgain')} onPress={loadDetails} /> };
  // Has an entry for each value status can take besides undefined; a new status needs one here
  // too.
  const rows = { loading: LOADING, failed: [retry] };

  return (
    <ExpandableAccountItem
      header={{
        image,
        iconColor: 'black',
        title: (
          <AccountTitle name={name} accountNumber={accountNumber}>
            <AssetTotalAmount amount={readAmount(totalAmount)} currency={currency} />
          </AccountTitle>
        ),
      }}
      body={{
        items: status ? rows[status] : details.map(toRow),
        link: hasMovements ? link : undefined,
      }}
      currency={currency}
      divider={!isLast && { inside: true }}
      isPressed={isOnItsWay}
      onPressHeader={() =>
        redirectOnceSaved({
          label: t('chatbot.viewBalance.viewDetails', { name, number: formatAccountNumber(accountNumber) }),
          type: 'accountDetail',
          payload: { sequence: String(id ?? ''), tab: DETAILS_TAB },
        })
      }
      onPressExpandIcon={hasMovements ? loadDetails : undefined}
    />
  );
};
