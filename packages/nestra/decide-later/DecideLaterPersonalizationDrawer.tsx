import { Platform, useSafeAreaInsets } from '@component-factory/base';
import { ConvertPxToNumber, Drawer, type DrawerHandle, useDesignSystemTheme } from '@vantor/core/screen-kit';
import { type RefObject, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { selectDecideLater } from '#state/selectors.ts';
import { drawSuggestion, NamingForm } from './NamingForm.tsx';
import { useHandOver } from './useHandOver.ts';

interface DecideLaterPersonalizationDrawerProps {
  ref: RefObject<DrawerHandle | null>;
  /** The customer is content with the name. The drawer stays until the service has answered. */
  onClose: () => void;
}

const useHeight = () => {
  const { top } = useSafeAreaInsets();
  const { s7 } = useDesignSystemTheme().spacing;
  return Platform.is('ios') ? 544 - top : 544 - ConvertPxToNumber(s7);
};

/** Names the goal that is told later, and goes on to the confirmation. Each time it opens with the name that it proposed last. */
export const DecideLaterPersonalizationDrawer = ({ ref, onClose }: DecideLaterPersonalizationDrawerProps) => {
  const { t } = useTranslation();
  const { image, suggestions = [] } = useSelector(selectDecideLater) ?? {};
  const [suggestion, setSuggestion] = useState(() => drawSuggestion(suggestions));
  const { handleTransfer, isRunning, end, onCloseEnd } = useHandOver(() => ref.current?.hide());
  const goOn = (name: string) => {
    void handleTransfer(name);
    onClose();
  };
  return (
    <Drawer
      ref={ref}
      height={useHeight()}
      dialog={{ label: t('nestra.newGoal.nameImage.inputPlaceholder') }}
      onCollapsing={end}
      onCloseEnd={onCloseEnd}
    >
      <NamingForm
        initialName={suggestion}
        suggestions={suggestions}
        imageUrl={image}
        isRunning={isRunning}
        onSuggest={setSuggestion}
        onContinue={goOn}
      />
    </Drawer>
  );
};
