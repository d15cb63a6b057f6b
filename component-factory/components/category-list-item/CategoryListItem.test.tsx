import { render, screen } from '@testing-library/react-native';
import { inAurelle as wrapper, styleOf } from '#testing/inTheme.tsx';
import { CategoryListItem, type CategoryListItemProps } from './index.ts';

type Element = NonNullable<typeof screen.root>;
const isElement = (child: Element | string): child is Element => typeof child !== 'string';
const all = (element: Element): Element[] => [element, ...element.children.filter(isElement).flatMap(all)];
const bones = () => all(screen.root!).filter((element) => styleOf(element).borderRadius === 20).length;

test.each<[CategoryListItemProps, number]>([
  [{ middleContent: { title: { text: 'Food' } } }, 1],
  [{ middleContent: { title: { text: 'Food' }, description: { text: 'Left' } }, endContent: { title: { text: '1' } } }, 3],
  [{ startContent: {}, bottomRowMessage: { title: { text: 'Food' } } }, 2],
])('while it loads, each part of %j is a bone', async (props, count) => {
  const { rerender } = await render(<CategoryListItem {...props} loading />, { wrapper });
  expect([bones(), screen.queryByText('Food')]).toEqual([count, null]);
  await rerender(<CategoryListItem {...props} />);
  expect(screen.getByText('Food')).toBeOnTheScreen();
});
