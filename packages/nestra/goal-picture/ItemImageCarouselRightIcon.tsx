import { ComposedElement } from '@component-factory/components';
import * as aurelle from '@component-factory/icons/aurelle';
import * as solenne from '@component-factory/icons/solenne';
import { createLook } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';

const useIcon = createLook({ tvq: aurelle.Camera.Fill, qx: solenne.Camera.Fill });

/** Opens the phone's pictures. */
export const ItemImageCarouselRightIcon = ({ onPress }: { onPress: () => void }) => {
  const { t } = useTranslation();
  return (
    <ComposedElement
      testID="nestra-goal-photo-button"
      size="medium"
      mode="inner"
      icon={{ source: useIcon() }}
      sx={{ bg: 'color_01.50' }}
      onPress={onPress}
      accessibility={{ accessibilityLabel: t('nestra.newGoal.nameImage.photo') }}
    />
  );
};
