/*
 * Resolves both directions through one lookup and sets each length twice, as size and as minimum,
 * so that flex layout can't squeeze the gap.
 */
import { Box } from '#box/Box.tsx';
import { type ThemeSpacing, useThemeSpacing } from '#theme/access/useThemeSpacing.ts';
import type { PxText } from '#theme/tokens.ts';

type Length = PxText | number;
type Space = keyof ThemeSpacing | Length;

/** Empty space between neighbours: a spacing token, an element size or pixels. */
export const Spacer = ({ vertical, horizontal, testID }: { vertical?: Space; horizontal?: Space; testID?: string }) => {
  const spacing = useThemeSpacing();
  // A name missing from the spacing falls through as a length: 8 and '8px' pass unchanged.
  const toLength = (space?: Space) => spacing[space as keyof ThemeSpacing] ?? (space as Length | undefined);
  const height = toLength(vertical);
  const width = toLength(horizontal);
  return <Box testID={testID} styles={{ height, minHeight: height, width, minWidth: width }} />;
};
