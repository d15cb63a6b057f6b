import { createLook } from '@vantor/core/screen-kit';
import { useSelector } from 'react-redux';
import { RoundIconWithLoading } from '#components/round-icon/RoundIconWithLoading.tsx';
import { selectCustomCategoryById } from '#state/categories/selectors.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';

interface CategoryItemComponentProps {
  categoryId: string;
  isSelected: boolean;
  onPress: () => void;
}

const useLook = createLook({
  tvq: { iconSize: 32, alwaysOutline: false },
  qx: { iconSize: 28, alwaysOutline: true },
});

/** A category to choose, once the service knows it. */
export const CategoryItemComponent = ({ categoryId, isSelected, onPress }: CategoryItemComponentProps) => {
  const { iconSize, alwaysOutline } = useLook();
  const isUnconfirmed = useSelector((state: DmmRootState) => selectCustomCategoryById(state, categoryId)?.isUnconfirmed);
  return (
    <RoundIconWithLoading
      categoryId={categoryId}
      outline={alwaysOutline || !isSelected}
      isPressed={isSelected}
      roundIconSize="xLarge"
      iconSize={iconSize}
      defaultIconColor="color_01.400"
      defaultBackgroundColor="color_01.80"
      pressedIconColor="color_01.50"
      pressedBackgroundColor="color_01.400"
      isLoading={isUnconfirmed}
      loadingIconColor="color_01.400"
      loadingBackgroundColor="color_01.80"
      isColoredLoader
      onPress={isUnconfirmed ? undefined : onPress}
    />
  );
};
