import { Box, LayerHost, type PlainColor, type TypographyColorToken, useScreenDimensions } from '@component-factory/base';
import { PortalProvider } from '@gorhom/portal';
import { ReanimatedCarousel } from '@vantor/core/widgets/animated-carousel';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { StepByStepItem } from '#messages/index.ts';
import { ChatMediaImage } from '../media/ChatMediaImage.tsx';
import { StepRow } from './StepRow.tsx';
import { useStepsScroll } from './useStepsScroll.ts';

interface StepByStepContentBaseProps {
  steps: readonly StepByStepItem[];
  bulletBackgroundColor: PlainColor;
  bulletTextColorToken: TypographyColorToken;
}

const styles = StyleSheet.create({ list: { flex: 1, paddingHorizontal: 24 } });

export const StepByStepContentBase = ({ steps, ...bullet }: StepByStepContentBaseProps) => {
  const half = useScreenDimensions().height / 2;
  const { list, slide, measureRow, showStepOf, snap } = useStepsScroll(steps);
  const pictures = steps.flatMap(({ image }) => image ?? []);
  return (
    <PortalProvider shouldAddRootHost={false}>
      <LayerHost>
        <View style={{ height: half, justifyContent: 'center' }}>
          <ReanimatedCarousel
            data={pictures}
            itemDimensions={{ height: half }}
            selectedIndex={slide}
            showNavigationDots
            onChange={showStepOf}
          >
            {(picture) => (
              <Box sx={{ bg: 'color_01.70' }} styles={{ height: half, alignItems: 'center' }}>
                <ChatMediaImage urlImage={picture} sbsImage />
              </Box>
            )}
          </ReanimatedCarousel>
        </View>
        <ScrollView ref={list} style={styles.list} decelerationRate="fast" onScrollEndDrag={snap}>
          {steps.map((step, position) => (
            <View
              key={`content-${position}`} // oxlint-disable-line react/no-array-index-key -- steps never change
              style={position === steps.length - 1 && { marginBottom: half }}
              onLayout={measureRow(position)}
            >
              <StepRow step={step} {...bullet} />
            </View>
          ))}
        </ScrollView>
      </LayerHost>
    </PortalProvider>
  );
};
