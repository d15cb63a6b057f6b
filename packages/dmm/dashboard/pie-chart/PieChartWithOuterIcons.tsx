/*
 * Makes a label of each slice's picture, set on a round disc, and leaves its place and its glide
 * to `PieChartWithOuterLabels`.
 */
import { Box, Image } from '@component-factory/base';
import { PieChartWithOuterLabels, type PieChartWithOuterLabelsProps } from './PieChartWithOuterLabels.tsx';

export type PieChartWithOuterIconsProps = Omit<PieChartWithOuterLabelsProps, 'externalLabelComponent'> & {
  iconProps?: {
    sizeIcon?: number;
    /** Of the disc under the icon. */
    radiusBackground?: number;
    /**
     * Belongs to the icon; a press on the slice itself still goes to `onPressSlice`.
     */
    onPress?: (index: number) => void;
  };
};

/** A pie chart with the icon of each slice outside it. */
export const PieChartWithOuterIcons = ({ iconProps, ...chart }: PieChartWithOuterIconsProps) => {
  // Each default stands in by itself: without settings, a 16 wide icon lies on a disc 24 across.
  const { sizeIcon = 16, radiusBackground = 12, onPress } = iconProps ?? {};
  const drawIcon = (index: number) => {
    // A slice without a picture gets no label, and so no empty disc either.
    const icon = chart.slices[index]?.icon;
    if (!icon) return null;
    const side = 2 * radiusBackground;
    return (
      <Box
        onPress={onPress && (() => onPress(index))}
        tabIndex={-1}
        accessibility={{ native: { accessible: false } }}
        styles={{ alignItems: 'center', justifyContent: 'center', width: side, height: side, borderRadius: radiusBackground }}
        sx={{ bg: 'color_01.50' }}
      >
        <Image source={icon} styles={{ width: sizeIcon, height: sizeIcon }} />
      </Box>
    );
  };
  return <PieChartWithOuterLabels {...chart} externalLabelComponent={drawIcon} />;
};
