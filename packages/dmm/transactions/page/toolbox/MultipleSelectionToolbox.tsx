import { Box, loseSecondTap, type SxColor, useSafeAreaInsets } from '@component-factory/base';
import { Collapsible, DividerLine } from '@component-factory/components';
import { withMultiApp } from '@vantor/core/screen-kit';
import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { FadeInDown, FadeOutDown } from 'react-native-reanimated';
import { useSelector } from 'react-redux';
import { MultipleSelectionCalloutItem } from '../../callout/MultipleSelectionCalloutItem.tsx';
import { selectHasSelection } from '../../selection/selectHasSelection.ts';
import { FlexibleButton } from './FlexibleButton.tsx';
import { ToolboxHeader } from './ToolboxHeader.tsx';
import { useSelectionActions } from './useSelectionActions.ts';

interface BrandProps {
  /** Of each line of actions, in points. */
  lineHeight: number;
  backgroundColor: SxColor;
}

const IN_LINE = 4;
/** Below the panel, in points. */
const MARGIN = 16;
const ENTERING = FadeInDown.duration(150);
const EXITING = FadeOutDown.duration(150);
/** Milliseconds. */
const EXPANSION = 250;

/** Actions side by side, with their icons in line however long their names are. */
const Line = ({ height, children }: { height: number; children: ReactNode }) => (
  <Box styles={{ flexDirection: 'column', justifyContent: 'center', minHeight: height }}>
    <Box styles={{ alignItems: 'flex-start', justifyContent: 'space-between' }}>{children}</Box>
  </Box>
);

const Toolbox = ({ lineHeight, backgroundColor }: BrandProps) => {
  const { bottom } = useSafeAreaInsets();
  const actions = useSelectionActions();
  const [isExpanded, expand] = useState(false);
  const hasMore = actions.length > IN_LINE;
  if (isExpanded && !hasMore) expand(false);
  useEffect(() => loseSecondTap, []);

  const toggle = <FlexibleButton expanded={isExpanded} onPress={() => expand(!isExpanded)} />;
  return (
    <Animated.View entering={ENTERING} exiting={EXITING} style={[styles.toolbox, { bottom: bottom + MARGIN }]}>
      <ToolboxHeader />
      <Box sx={{ bg: backgroundColor, ph: 's4' }} styles={{ flexDirection: 'column' }}>
        <Line height={lineHeight}>
          {actions.slice(0, hasMore && !isExpanded ? IN_LINE - 1 : IN_LINE).map((option) => (
            <MultipleSelectionCalloutItem key={option.title} option={option} />
          ))}
          {hasMore && !isExpanded && toggle}
        </Line>
        <Collapsible isOpen={isExpanded} duration={EXPANSION}>
          <DividerLine backgroundColor="color_01.300" />
          <Line height={lineHeight}>
            {actions.slice(IN_LINE).map((option) => (
              <Box key={option.title} styles={{ width: '25%' }}>
                <MultipleSelectionCalloutItem option={option} />
              </Box>
            ))}
            {toggle}
          </Line>
        </Collapsible>
      </Box>
    </Animated.View>
  );
};

const MultipleSelectionToolboxCore = (look: BrandProps) => useSelector(selectHasSelection) && <Toolbox {...look} />;
const MultipleSelectionToolboxTvq = () => <MultipleSelectionToolboxCore lineHeight={109} backgroundColor="#3d474d" />;
const MultipleSelectionToolboxQx = () => <MultipleSelectionToolboxCore lineHeight={122} backgroundColor="#243656" />;

/** Floats over the list while transactions are selected, with what can be done with them. */
export const MultipleSelectionToolbox = withMultiApp({ tvq: MultipleSelectionToolboxTvq, qx: MultipleSelectionToolboxQx });

const styles = StyleSheet.create({
  toolbox: { position: 'absolute', left: '5%', width: '90%', borderRadius: 12, overflow: 'hidden' },
});
