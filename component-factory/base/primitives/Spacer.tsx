import { Box } from '#box/Box.tsx';
import { type ThemeSpacing, useThemeSpacing } from '#theme/access/useThemeSpacing.ts';

type Space = keyof ThemeSpacing | number;

/** Empty space between neighbours: a spacing token, an element size or pixels. */
export const Spacer = ({ vertical, horizontal, testID }: { vertical?: Space; horizontal?: Space; testID?: string }) => {
  const spacing = useThemeSpacing();
  const toLength = (space?: Space) => (typeof space === 'string' ? spacing[space] : space);
  const height = toLength(vertical);
  const width = toLength(horizontal);
  return <Box testID={testID} styles={{ height, minHeight: height, width, minWidth: width }} />;
};
