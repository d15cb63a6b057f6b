import {
  Box,
  type BoxHandle,
  type ColorToken,
  type ElementSizeKey,
  type IconForm,
  type TypographyAppearance,
} from '@component-factory/base';
import { ComposedElement, Typography } from '@component-factory/components';
import { Delete, Edit } from '@component-factory/icons/aurelle';
import { Edit as EditQx, TrashClosed } from '@component-factory/icons/solenne';
import { createLook } from '@vantor/core/screen-kit';
import { type Ref, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { selectTagNameById } from '#state/tags/selectors.ts';
import { TagInputField } from '../TagInputField.tsx';
import { useConfirmDeletion } from './useConfirmDeletion.ts';
import { useTagChanges } from './useTagChanges.ts';

interface TagsEditElementProps {
  tagId: string;
  /** Of the button that deletes the tag. */
  deleteRef: Ref<BoxHandle>;
  isEditing: boolean;
  onClickEdit: () => void;
  onEndEdit: () => void;
}

interface Look {
  deleteIcon: IconForm;
  editIcon: IconForm;
  iconSize: ElementSizeKey;
  backgroundColor: ColorToken;
  appearance: TypographyAppearance;
}

const useLook = createLook<Look>({
  tvq: {
    deleteIcon: Delete.Outline,
    editIcon: Edit.Outline,
    iconSize: 'small',
    backgroundColor: 'color_01.80',
    appearance: 'body-100-03',
  },
  qx: {
    deleteIcon: TrashClosed.Outline,
    editIcon: EditQx.Outline,
    iconSize: 'xSmall',
    backgroundColor: 'color_01.70',
    appearance: 'body-100-06',
  },
});

const TagNameField = ({ name, rename, onEndEdit }: { name: string; rename: (name: string) => void; onEndEdit: () => void }) => {
  const [newTag, setNewTag] = useState(name);
  const submit = () => {
    rename(newTag);
    onEndEdit();
  };
  return <TagInputField newTag={newTag} onChange={setNewTag} onSubmit={submit} onBlur={onEndEdit} />;
};

/** One of the customer's tags, with what can be done to it. The keyboard's key renames it; any other end of the typing leaves it as it was. */
export const TagsEditElement = ({ tagId, deleteRef, isEditing, onClickEdit, onEndEdit }: TagsEditElementProps) => {
  const { t } = useTranslation();
  const name = useSelector((state: DmmRootState) => selectTagNameById(state, tagId)) ?? '';
  const { rename, remove, isChanging } = useTagChanges(tagId);
  const confirmDeletion = useConfirmDeletion();
  const look = useLook();

  if (isEditing) return <TagNameField name={name} rename={rename} onEndEdit={onEndEdit} />;
  return (
    <Box styles={{ alignItems: 'center', minHeight: 50, opacity: isChanging ? 0.4 : 1 }} sx={{ gap: 's5' }}>
      <ComposedElement
        ref={deleteRef}
        size={look.iconSize}
        icon={{ source: look.deleteIcon }}
        disabled={isChanging}
        accessibility={{ accessibilityLabel: `${t('DMM.tags.delete')}: ${name}` }}
        onPress={() => confirmDeletion(name, remove)}
      />
      <Box styles={{ flex: 1 }}>
        <Box styles={{ flexShrink: 1 }} sx={{ bg: look.backgroundColor, br: 'micro', ph: 's5', pv: 's4' }}>
          <Typography appearance={look.appearance} numberOfLines={1}>
            {name}
          </Typography>
        </Box>
      </Box>
      <ComposedElement
        size={look.iconSize}
        icon={{ source: look.editIcon }}
        disabled={isChanging}
        accessibility={{ accessibilityLabel: `${t('DMM.tags.edit')}: ${name}` }}
        onPress={onClickEdit}
      />
    </Box>
  );
};
