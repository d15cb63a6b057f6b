import { Box, type SxColor } from '@component-factory/base';
import { AccordionItem, Button, LinearGradient } from '@component-factory/components';
import { NavDown, NavUp } from '@component-factory/icons/aurelle';
import { createLook } from '@vantor/core/screen-kit';
import { type ComponentRef, type RefObject, useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { type ScrollView, StyleSheet } from 'react-native';
import { NestraFirebaseActionEventsCreators } from '#analytics/index.ts';
import { BodyStepsBanner } from './BodyStepsBanner.tsx';
import { HeaderStepsBanner } from './HeaderStepsBanner.tsx';

interface StepsBannerProps {
  /** The page's, which follows what opens or closes. */
  scrollviewRef: RefObject<ComponentRef<typeof ScrollView> | null>;
}

interface Look {
  colorsLinearGradient: readonly [SxColor, SxColor];
  isNotExpandable: boolean;
  marginHorizontal: 's6' | undefined;
}

const useLook = createLook<Look>({
  tvq: { colorsLinearGradient: ['color_01.70', 'color_01.50'], isNotExpandable: false, marginHorizontal: 's6' },
  qx: { colorsLinearGradient: ['color_01.50', 'color_01.50'], isNotExpandable: true, marginHorizontal: undefined },
});
const SCROLL_DELAY = 250;

/** How the vaults are set up. */
export const StepsBannerStartOnboarding = ({ scrollviewRef }: StepsBannerProps) => {
  const { t } = useTranslation();
  const { colorsLinearGradient, isNotExpandable, marginHorizontal } = useLook();
  /** Nothing until the customer has pressed the button. */
  const [choice, setChoice] = useState<boolean>();
  const isExpanded = choice ?? isNotExpandable;

  useEffect(() => {
    if (choice === undefined) return undefined;
    const timer = setTimeout(() => scrollviewRef.current?.scrollToEnd(), SCROLL_DELAY);
    return () => clearTimeout(timer);
  }, [choice, scrollviewRef]);

  const toggle = () => {
    const { showSteps, hideSteps } = NestraFirebaseActionEventsCreators.start;
    (isExpanded ? hideSteps : showSteps)();
    setChoice(!isExpanded);
  };
  return (
    <Box styles={{ flexDirection: 'column' }} sx={{ mh: marginHorizontal, mb: 's7' }}>
      <Box styles={{ flexDirection: 'column', overflow: 'hidden' }} sx={{ br: 'small', ph: 's7', pt: 's7', pb: 's5' }}>
        <Box styles={StyleSheet.absoluteFill}>
          <LinearGradient colors={colorsLinearGradient.map((value) => ({ value }))} />
        </Box>
        <AccordionItem
          disableOnPress
          expanded={isExpanded}
          header={{ startContent: { content: <HeaderStepsBanner /> } }}
          body={{ content: <BodyStepsBanner />, containerProps: { paddingTop: 24 } }}
        />
      </Box>
      {!isNotExpandable && (
        <Box styles={{ justifyContent: 'center' }}>
          <Button
            size="medium"
            appearance="outline"
            variant="light"
            rightIcon={{ source: isExpanded ? NavUp.Outline : NavDown.Outline }}
            accessibility={{ accessibilityState: { expanded: isExpanded } }}
            onPress={toggle}
          >
            {t(`nestra.onboarding.start.stepsBanner.button.${isExpanded ? 'hide' : 'show'}`)}
          </Button>
        </Box>
      )}
    </Box>
  );
};
