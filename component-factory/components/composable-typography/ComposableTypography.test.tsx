import { Platform } from '@component-factory/base';
import { render } from '@testing-library/react-native';
import { Text } from 'react-native';
import { inAurelle as wrapper, styleOf } from '#testing/inTheme.tsx';
import { ComposableTypography } from './ComposableTypography.tsx';

test('the text is read aloud as one, without its tags', async () => {
  const text = 'Save <B>25 €</B>\na month<icon/>';
  const tags = { b: { appearance: 'body-200-04', colorToken: 'feedback-error-light' }, icon: <Text>(i)</Text> } as const;
  const { getByText, getByLabelText } = await render(
    <ComposableTypography text={text} tags={tags} baseProps={{ appearance: 'body-100-01' }} />,
    {
      wrapper,
    },
  );
  expect(getByLabelText('Save 25 € a month')).toHaveTextContent('Save 25 €\na month(i)');
  const bold = getByText('25 €');
  expect(bold.props).toMatchObject({ accessible: false, importantForAccessibility: 'no' });
  expect(styleOf(bold)).toMatchObject({ fontSize: 16, fontFamily: 'Montserrat-Bold' });
});

test('a tag within a tag takes its look, too, and an element stands before what follows it', async () => {
  const tags = { b: { textCase: 'upper' }, i: { fontStyle: 'italic' }, Value: <Text>12 </Text> } as const;
  const { getByText, getByTestId } = await render(
    <Text testID="whole">
      <ComposableTypography text="<b>so <i>much</i></b> <Value/>EUR" tags={tags} />
    </Text>,
    { wrapper },
  );
  expect(styleOf(getByText('much'))).toMatchObject({ textTransform: 'uppercase', fontFamily: expect.stringMatching(/Italic$/) as string });
  expect(getByTestId('whole')).toHaveTextContent('so much 12 EUR');
});

test.each([
  ['iPhone', 'ios', 22.4],
  ['Android phone', 'android', undefined], // its last part would set the height of all lines
] as const)('on an %s a part has its own height or that of the whole', async (_, os, lineHeight) => {
  const platform = jest.spyOn(Platform, 'is').mockImplementation((name) => name === os);
  const tags = { b: { appearance: 'body-200-04' } } as const;
  const { getByText } = await render(<ComposableTypography text="Save <b>25 €</b>" tags={tags} />, { wrapper });
  expect(styleOf(getByText('25 €')).lineHeight).toBe(lineHeight);
  platform.mockRestore();
});

test.each([
  ['one of its own', { native: { accessibilityLabel: 'Own' } }, 'Own'],
  ['the text', {}, 'Text'],
])('the label is %s', async (_, baseProps, label) => {
  const { getByLabelText } = await render(<ComposableTypography text="Text" baseProps={baseProps} />, { wrapper });
  expect(getByLabelText(label)).toHaveTextContent('Text');
});
