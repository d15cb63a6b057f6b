import { createLook } from '@vantor/core/screen-kit';
import { RoundIconWithLoading } from '#components/round-icon/RoundIconWithLoading.tsx';

interface CategoryItemComponentProps {
  categoryId: string;
  isSelected: boolean;
  onPress: () => void;
}

const useLook = createLook({
  tvq: { iconSize: 32, alwaysOutline: false },
  qx: { iconSize: 28, alwaysOutline: true },
});

/** A category to choose. */
export const CategoryItemComponent = ({ categoryId, isSelected, onPress }: CategoryItemComponentProps) => {
  const { iconSize, alwaysOutline } = useLook();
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
      onPress={onPress}
    />
  );
};
