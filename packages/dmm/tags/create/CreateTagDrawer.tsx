import { useScreenDimensions } from '@component-factory/base';
import { createLook, Drawer, type DrawerHandle, type DrawerProps } from '@vantor/core/screen-kit';
import { type RefObject, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { DmmFirebaseActionEventsCreators } from '#analytics/index.ts';
import { toToastLabels } from '#commands/toastLabels.ts';
import { useCommand } from '#commands/useCommand.ts';
import { DMMService } from '#service/DMMService.ts';
import { getAllTags, selectTagsEntireState } from '#state/tags/selectors.ts';
import { useSetHasUsedTags } from '../useSetHasUsedTags.ts';
import { NewTagForm } from './NewTagForm.tsx';
import { useTellMaximum } from './useTellMaximum.ts';

interface CreateTagDrawerProps {
  /** Shows it. */
  drawerRef: RefObject<DrawerHandle | null>;
  /** The service has begun to create a tag of this name, by the command with this id. */
  onTagLoading?: (correlationId: string, tagName: string) => void;
}

const FAILURE = 'DMM.tags.toasts.createdTagError';
/** Of the screen's height. */
const SHARE = 0.6;
const useRadius = createLook<DrawerProps['borderRadius']>({ tvq: 'large', qx: 'small' });

/** Creates a tag for the customer, as long as there is room for another. */
export const CreateTagDrawer = ({ drawerRef, onTagLoading }: CreateTagDrawerProps) => {
  const { t } = useTranslation();
  const { height } = useScreenDimensions();
  const { tags, contextId, maximumNumberOfTags = Infinity } = useSelector(selectTagsEntireState);
  const { run, isRunning } = useCommand();
  const setHasUsedTags = useSetHasUsedTags();
  const tellMaximum = useTellMaximum(maximumNumberOfTags);
  const typed = useRef('');
  const hasNoRoom = useRef(false);

  const create = (newTag: string) => {
    const tagName = newTag.trimEnd();
    const report = () => DmmFirebaseActionEventsCreators.createTag.newTag(tagName);
    if (Object.keys(tags).length >= maximumNumberOfTags) {
      report();
      hasNoRoom.current = true;
      return drawerRef.current?.hide();
    }
    /** The customer may be naming another one by the time the service answers. */
    const end = () => typed.current === newTag && drawerRef.current?.hide();
    const send = () => {
      report();
      return DMMService.createTags({ contextId, tagNames: [tagName] });
    };
    void run({
      concerns: ['tags'],
      send,
      isMade: (state) => Object.values(getAllTags(state)).includes(tagName),
      toast: toToastLabels('DMM.tags.toasts.createdTagSuccessToast', FAILURE),
      failure: t(FAILURE),
      onAccepted: (_isInFront, correlationId) => {
        onTagLoading?.(correlationId, tagName);
        end();
        void setHasUsedTags();
      },
      onRefused: end,
    });
  };
  const onCloseEnd = () => {
    typed.current = '';
    if (hasNoRoom.current) tellMaximum();
    hasNoRoom.current = false;
  };
  return (
    <Drawer
      ref={drawerRef}
      keepsKeyboard
      height={height * SHARE}
      borderRadius={useRadius()}
      dialog={{ label: t('DMM.tags.createNewTagTitle') }}
      onCloseEnd={onCloseEnd}
    >
      <NewTagForm tags={tags} isCreating={isRunning} onChange={(newTag) => (typed.current = newTag)} onCreate={create} />
    </Drawer>
  );
};
