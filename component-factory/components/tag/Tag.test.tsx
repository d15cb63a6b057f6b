/*
 * Checks that the appearance of a tag reaches its label and end icon through the context, and that
 * a colour set on one label beats it. ShownFill writes its fill as text, so the icon's colour can
 * be found with getByText.
 */
import { render } from '@testing-library/react-native';
import { Aurelle } from '@component-factory/theme-aurelle';
import { inAurelle as wrapper, ShownFill, styleOf } from '#testing/inTheme.tsx';
import { Tag } from './index.ts';

const { color_01: neutral, color_02: brand, color_06: green } = Aurelle.palette.global;

test('a tag dresses its parts, which may differ', async () => {
  const { root, getByText } = await render(
    <Tag appearance="success" rounded>
      <Tag.Label>Paid</Tag.Label>
      <Tag.Label color="color_02.100">Late</Tag.Label>
      <Tag.EndIcon icon={{ source: ShownFill }} />
    </Tag>,
    { wrapper },
  );
  expect(styleOf(root!).backgroundColor).toBe(green[70]);
  expect(styleOf(getByText('Paid')).color).toBe(neutral[400]);
  expect(styleOf(getByText('Late')).color).toBe(brand[100]);
  getByText(neutral[400]);
});
