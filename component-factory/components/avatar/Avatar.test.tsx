import { render } from '@testing-library/react-native';
import { Aurelle } from '@component-factory/theme-aurelle';
import { inAurelle as wrapper, ShownFill, styleOf } from '#testing/inTheme.tsx';
import { Avatar } from './index.ts';

const { color_01: neutral, color_07: info } = Aurelle.palette.global;

test('initials and glyphs have colours of their own, unless the caller gives others', async () => {
  const { getByText, rerender } = await render(<Avatar content={{ type: 'placeholder', placeholder: 'hello' }} />, { wrapper });
  expect(styleOf(getByText('HE').parent!).backgroundColor).toBe(info[80]);
  await rerender(<Avatar content={{ type: 'placeholder', placeholder: ' 🏠 home' }} />);
  expect(getByText('🏠')).toBeOnTheScreen();
  await rerender(<Avatar content={{ image: ShownFill }} />);
  expect(getByText(neutral[50])).toBeOnTheScreen();
  await rerender(<Avatar content={{ image: ShownFill }} color="#123456" />);
  expect(getByText('#123456')).toBeOnTheScreen();
});
