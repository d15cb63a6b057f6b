/*
 * Checks that the dark variant reaches icon, title and counter through the context, and that a
 * link without icons of its own shows none even under a theme that might supply them.
 */
import { render, screen } from '@testing-library/react-native';
import { Aurelle } from '@component-factory/theme-aurelle';
import { inAurelle, inSolenne, ShownFill, styleOf } from '#testing/inTheme.tsx';
import { TextBlockBadge } from './index.ts';

/**
 * The queryAll form gives an empty array where nothing matches, so a count of zero can be
 * asserted; hidden icons count too.
 */
const glyphs = () => screen.queryAllByTestId(/cf-icon/, { includeHiddenElements: true });

test('its parts look as the block’s surface asks', async () => {
  await render(
    <TextBlockBadge variant="dark">
      <TextBlockBadge.Icon icon={{ source: ShownFill }} />
      <TextBlockBadge.Title>Choose</TextBlockBadge.Title>
      <TextBlockBadge.Counter>{3}</TextBlockBadge.Counter>
    </TextBlockBadge>,
    { wrapper: inAurelle },
  );
  const white = Aurelle.palette.global.color_01[50];
  expect(screen.getByText(white)).toBeOnTheScreen();
  for (const text of ['Choose', '3']) expect(styleOf(screen.getByText(text, { includeHiddenElements: true })).color).toBe(white);
});

test('a link has the icons that it is given, whatever the theme has', async () => {
  await render(<TextBlockBadge.Link middleContent="More" />, { wrapper: inSolenne });
  expect(glyphs()).toHaveLength(0);
});
