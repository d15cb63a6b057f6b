import { Box } from '@component-factory/base';
import { useVanishingRows } from '@vantor/core/screen-kit';
import { useEffect, useRef, useState } from 'react';
import { KeyboardAwareScrollView, type KeyboardAwareScrollViewRef } from 'react-native-keyboard-controller';
import { useSelector } from 'react-redux';
import { DmmFirebaseActionEventsCreators } from '#analytics/index.ts';
import { getAllTags } from '#state/tags/selectors.ts';
import { useShownTags } from '../useShownTags.ts';
import { TagsEditElement } from './TagsEditElement.tsx';
import { TagsEditSkeleton } from './TagsEditSkeleton.tsx';

/** Between a name that is being changed and the keyboard. */
const GAP = 48;

/** The customer's tags, one of which can be renamed at a time. */
export const TagsEditList = ({ isTagLoading }: { isTagLoading: boolean }) => {
  const tagIds = useShownTags(useSelector(getAllTags));
  const buttonOf = useVanishingRows(tagIds.map((id) => ({ id })));
  const [editedId, setEditedId] = useState<string>();
  const scroller = useRef<KeyboardAwareScrollViewRef>(null);
  useEffect(() => {
    if (isTagLoading) scroller.current?.scrollToEnd({ animated: true });
  }, [isTagLoading]);

  const edit = (tagId: string) => {
    DmmFirebaseActionEventsCreators.editTags.editTag();
    setEditedId((openId) => (openId && tagIds.includes(openId) ? openId : tagId));
  };
  return (
    <KeyboardAwareScrollView ref={scroller} bottomOffset={GAP} keyboardShouldPersistTaps="handled">
      <Box styles={{ flexDirection: 'column' }} sx={{ ph: 's7', pt: 's6', pb: 's10', gap: 's5' }}>
        {tagIds.map((tagId) => (
          <TagsEditElement
            key={tagId}
            tagId={tagId}
            deleteRef={buttonOf(tagId)}
            isEditing={tagId === editedId}
            onClickEdit={() => edit(tagId)}
            onEndEdit={() => setEditedId((openId) => (openId === tagId ? undefined : openId))}
          />
        ))}
        {isTagLoading && <TagsEditSkeleton />}
      </Box>
    </KeyboardAwareScrollView>
  );
};
