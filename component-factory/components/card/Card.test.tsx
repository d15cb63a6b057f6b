/*
 * Renders the card's rows in a real theme and checks which colours, texts and nodes win when theme
 * and caller both give one. Expected colours are read from the theme itself, so the tests hold
 * when its values change. The last test takes the cards out of the theme and expects rendering to
 * fail.
 */
import { Aurelle } from '@component-factory/theme-aurelle';
import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { inAurelle as wrapper, inTheme, ShownFill, styleOf } from '#testing/inTheme.tsx';
import { Card, type CardHeaderProps } from './index.ts';

const { cards } = Aurelle.components;
/**
 * Has to draw its fill as text, because the tests find a colour by looking for it among the texts.
 */
const source = ShownFill;
const usual = cards.variants.dark.header.composedElement.svgProps.fill;

// Expected texts stand in drawing order, the icon's fill before the title. The third case leaves
// out `composedElement`, so its start content isn't drawn.
test.each<[Partial<CardHeaderProps>, string[]]>([
  [{ composedElement: { icon: { source } } }, [usual, 'Title']],
  [{ composedElement: { icon: { source, svgProps: { fill: '#FF0000' } } } }, ['#FF0000', 'Title']],
  [{ startContent: { content: <Text>Start</Text> } }, ['Title']],
  [{ middleContent: { content: <Text>Middle</Text> } }, ['Middle']],
  [{ title: { mode: 'custom', content: <Text>Own</Text> } }, ['Own']],
])('a header with %j', async (props, texts) => {
  await render(<Card.Header variant="dark" title={{ text: 'Title' }} {...props} />, { wrapper });
  expect(screen.getAllByText(/./).map(({ props: { children } }) => children as string)).toEqual(texts);
});

test('a service has the colours of the card, unless it brings its own element', async () => {
  // Read from the light variant, which a service takes when it is given none.
  const { icon } = cards.variants.light.payService.startContent.composedElement;
  const middleContent = { title: { text: 'Water' } };
  const { rerender } = await render(<Card.PayService startContent={{ content: { icon: { source } } }} middleContent={middleContent} />, {
    wrapper,
  });
  expect(screen.getByText(icon!.svgProps!.fill)).toBeOnTheScreen();
  // An element passes through undressed, so the theme's icon colours aren't applied to it.
  await rerender(<Card.PayService startContent={{ content: <Text>Own</Text> }} middleContent={middleContent} />);
  expect(screen.getByText('Own')).toBeOnTheScreen();
});

test("a footer's text has its properties over those of the card", async () => {
  // `textProps` is the last layer of the title; `upper` arrives as the `uppercase` transform.
  await render(<Card.Footer title={{ text: 'Seen today', textProps: { textAlign: 'center', textCase: 'upper' } }} />, { wrapper });
  expect(styleOf(screen.getByText('Seen today'))).toMatchObject({ textAlign: 'center', textTransform: 'uppercase' });
});

test('a theme without cards is an error', async () => {
  // Silences the error output that a failed render causes; restored at the end for later tests.
  const error = jest.spyOn(console, 'error').mockReturnValue();
  const { cards: _cards, ...components } = Aurelle.components;
  const bare = inTheme({ ...Aurelle, components: components as typeof Aurelle.components });
  await expect(render(<Card />, { wrapper: bare })).rejects.toThrow('Cards theme missing');
  error.mockRestore();
});
