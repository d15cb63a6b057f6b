import { useTranslation } from 'react-i18next';
import { useStore } from 'react-redux';
import { toToastLabels } from '#commands/toastLabels.ts';
import { useCommand } from '#commands/useCommand.ts';
import { DMMService } from '#service/DMMService.ts';
import { DMMActions } from '#state/actions.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { getAllTags, getTagsContextId } from '#state/tags/selectors.ts';
import { isExistingTag } from '../isExistingTag.ts';
import { useAwaitedChange } from '../useAwaitedChange.ts';
import { useSetHasUsedTags } from '../useSetHasUsedTags.ts';

const TOASTS = 'DMM.tags.toasts';

/** Renames one of the customer's tags, or deletes it. */
export const useTagChanges = (id: string) => {
  const { t } = useTranslation();
  const store = useStore<DmmRootState>();
  const { run, isRunning } = useCommand();
  const { isAwaited: isLeaving, awaitChange } = useAwaitedChange();
  const setHasUsedTags = useSetHasUsedTags();

  /** A name that can't be given is dropped. */
  const rename = (name: string) => {
    const state = store.getState();
    if (!name.trim() || isExistingTag(getAllTags(state), name)) return;
    void run({
      concerns: ['tags', id],
      kind: 'name',
      send: () => DMMService.updateTags({ contextId: getTagsContextId(state), tags: [{ id, name }] }),
      expect: () => DMMActions.tags.updateTagNameLocal({ id, name }),
      isMade: (now) => getAllTags(now)[id] === name,
      toast: toToastLabels(`${TOASTS}.renamedTagSuccessToast`, `${TOASTS}.renamedTagErrorToast`),
      failure: t(`${TOASTS}.renamedTagErrorToast`),
      onAccepted: () => void setHasUsedTags(),
    });
  };
  const remove = () =>
    void run({
      concerns: ['tags'],
      send: () => DMMService.deleteTags({ contextId: getTagsContextId(store.getState()), tagIds: [id] }),
      isMade: (state) => !(id in getAllTags(state)),
      toast: toToastLabels(`${TOASTS}.deletedTagSuccessToast`, `${TOASTS}.deletedTagErrorToast`),
      failure: t(`${TOASTS}.deletedTagErrorToast`),
      onSuccess: DMMActions.transactions.removeTagLocal(id),
      onAccepted: (_isInFront, correlationId) => {
        awaitChange(correlationId);
        void setHasUsedTags();
      },
    });
  return { rename, remove, isChanging: isRunning || isLeaving };
};
