import { difference, union } from 'es-toolkit';
import { useTranslation } from 'react-i18next';
import { useStore } from 'react-redux';
import { type Command, PATIENCE } from '#commands/Command.ts';
import { toToastLabels } from '#commands/toastLabels.ts';
import { useCommand } from '#commands/useCommand.ts';
import { RequestState } from '#constants/RequestState.ts';
import { SelectionBarMode } from '#constants/SelectionBarMode.ts';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { useDmmNavigation } from '#navigation/useDmmNavigation.ts';
import { useRouteDMM } from '#navigation/useRouteDMM.ts';
import { DMMService } from '#service/DMMService.ts';
import { DMMActions } from '#state/actions.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { getTagsContextId } from '#state/tags/selectors.ts';
import { getTransactionById } from '#state/transactions/selectors.ts';
import type { DmmTransaction } from '#state/transactions/types.ts';
import { changeTransactionTags } from '#transactions/tags/changeTransactionTags.ts';
import { useSetHasUsedTags } from '../useSetHasUsedTags.ts';

const { tags, transactions: actions } = DMMActions;

interface SaveTagsOptions {
  transactions: readonly DmmTransaction[];
  /** The tags are taken off. */
  removeTags: boolean;
  /** The service has taken the change. */
  onSaved: () => void;
}

const sendForSeveral = (contextId: string, edited: readonly DmmTransaction[], tagIds: string[], removeTags: boolean) => {
  const transactions = edited.map((transaction) => ({
    accountId: transaction.accountId,
    transactionId: transaction.id,
    cycleId: transaction.cycleId ?? '',
    currentTagIds: transaction.tagIds ?? [],
  }));
  return removeTags
    ? DMMService.removeTagsFromTransactions({ contextId, transactions, toRemoveTagIds: tagIds })
    : DMMService.addTagsToTransactions({ contextId, transactions, toAddTagIds: tagIds });
};

const textsFor = (tagIds: string[], removeTags: boolean) => {
  const texts = `DMM.tags.toasts.${removeTags ? 'removed' : 'added'}` as const;
  const subject = tagIds.length === 1 ? 'Tag' : 'Tags';
  const failure = `${texts}${subject}ErrorToast` as const;
  return {
    failure,
    toast: toToastLabels(`${texts}${subject}SuccessToast`, failure),
    partial: {
      partialSuccessLabelSingular: `${texts}TagsPartialSuccessToastSingular`,
      partialSuccessLabelPlural: `${texts}TagsPartialSuccessToastPlural`,
    },
  };
};

/** Adds tags to transactions or takes them off, and leaves the page. If the host has opened it, it stays until the host closes it. */
export const useSaveTags = ({ transactions, removeTags, onSaved }: SaveTagsOptions) => {
  const { t } = useTranslation();
  const store = useStore<DmmRootState>();
  const { run, isRunning } = useCommand();
  const { goBack, replace } = useDmmNavigation();
  const { initialContext, goBackToTransactionDetail } = useRouteDMM<typeof DMMPaths.DMM_ADD_TAGS>().params ?? {};
  const setHasUsedTags = useSetHasUsedTags();
  const { dispatch } = store;
  const isForHost = Boolean(initialContext?.isToAddTags);

  const leave = (transactionId?: string) => {
    if (goBackToTransactionDetail && transactionId) replace(DMMPaths.DMM_TRANSACTION_DETAIL, { transactionId });
    else goBack();
    dispatch(actions.clearAllSelectedTransactions());
    dispatch(actions.updateSelectionMode(SelectionBarMode.INACTIVE));
  };

  const change = (tagIds: string[]): Pick<Command, 'concerns' | 'isMade'> => {
    const concerns = transactions.map(({ id }) => id);
    const isMade = (told: DmmRootState, id: string) => {
      const has = getTransactionById(told)[id]?.tagIds ?? [];
      return tagIds.every((tagId) => has.includes(tagId) !== removeTags);
    };
    return { concerns, isMade };
  };
  const saveForOne = (transaction: DmmTransaction, tagIds: string[]) => {
    const { failure, toast } = textsFor(tagIds, removeTags);
    if (isForHost) dispatch(tags.setTagsTransactionStatus({ status: RequestState.LOADING }));
    void run({
      ...change(tagIds),
      ...changeTransactionTags(store, transaction, (existing) => (removeTags ? difference(existing, tagIds) : union(existing, tagIds))),
      toast,
      failure: t(failure),
      canRetry: false,
      notIncludeSideEffects: isForHost,
      patience: isForHost ? PATIENCE : undefined,
      onAccepted: (isInFront) => {
        void setHasUsedTags();
        onSaved();
        if (isForHost) dispatch(tags.resetTagsStatus());
        else if (isInFront) leave(transaction.id);
      },
      onRefused: () => dispatch(tags.resetTagsStatus()),
    });
  };
  const saveForSeveral = (tagIds: string[]) => {
    const { failure, toast, partial } = textsFor(tagIds, removeTags);
    void run({
      ...change(tagIds),
      send: () => sendForSeveral(getTagsContextId(store.getState()), transactions, tagIds, removeTags),
      toast: { ...toast, ...partial, totalUnits: transactions.length },
      failure: t(failure),
      canRetry: false,
      onAccepted: (isInFront) => isInFront && leave(),
    });
  };

  const save = (tagIds: string[]) => {
    const [first, ...others] = transactions;
    if (first && others.length === 0) saveForOne(first, tagIds);
    else saveForSeveral(tagIds);
  };
  return { save, isSaving: isRunning };
};
