import type { BoxHandle } from '@component-factory/base';
import { Callout, type OverlayProps } from '@component-factory/components';
import { Delete, Edit } from '@component-factory/icons/aurelle';
import { createLook } from '@vantor/core/screen-kit';
import { type ReactNode, type RefObject, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { DmmFirebaseActionEventsCreators } from '#analytics/index.ts';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { useDmmNavigation } from '#navigation/useDmmNavigation.ts';
import type { PersonalizedCategory } from '#state/categories/types.ts';
import { useDeleteCustomCategory } from './useDeleteCustomCategory.ts';

interface CustomCategoryCalloutProps {
  category: PersonalizedCategory;
  /** The category's cell. */
  boxRef: RefObject<BoxHandle | null>;
  /** The cell's copy, which lies over what is dimmed. */
  highlight: ReactNode;
  visible: boolean;
  close: () => void;
  /** It has gone. */
  onClosed: () => void;
}

const events = DmmFirebaseActionEventsCreators.editCategories;

const useOverlay = createLook<OverlayProps>({ tvq: { blur: true }, qx: { backgroundColor: 'color_01.500', opacity: 0.7 } });

/** Offers to edit or delete one of the customer's own categories. What is chosen begins when the offer has gone. */
export const CustomCategoryCallout = ({ category, highlight, close, onClosed, ...callout }: CustomCategoryCalloutProps) => {
  const { t } = useTranslation();
  const { navigate } = useDmmNavigation();
  const { handleDeleteCustomCategory } = useDeleteCustomCategory({ category });
  const overlayProps = useOverlay();
  const begin = useRef<() => void>(undefined);

  const choose = (next: () => void) => {
    begin.current = next;
    close();
  };
  const edit = () => {
    events.edit();
    choose(() => navigate(DMMPaths.DMM_EDIT_CATEGORY, { category }));
  };
  const remove = () => {
    events.delete();
    choose(handleDeleteCustomCategory);
  };
  const leave = () => {
    onClosed();
    begin.current?.();
  };
  return (
    <Callout
      {...callout}
      items={[
        { title: t('DMM.categorization.customCategorization.callout.editItem'), iconSource: Edit.Outline, onPress: edit },
        { title: t('DMM.categorization.customCategorization.callout.deleteItem'), iconSource: Delete.Outline, onPress: remove },
      ]}
      highlightElement={highlight}
      overlayProps={overlayProps}
      onCloseRequest={close}
      onAnimationEnd={leave}
    />
  );
};
