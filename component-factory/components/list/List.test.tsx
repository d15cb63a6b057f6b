import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { inAurelle as wrapper, styleOf } from '#testing/inTheme.tsx';
import { List, type ListItemProps } from './index.ts';

type Element = ReturnType<typeof screen.getByRole>;
const childrenOf = (element: Element) => element.children as Element[];

test('lines stand between the rows, unless a row says otherwise', async () => {
  await render(<List divider items={[{ testID: 'a' }, { testID: 'b', divider: false }, { testID: 'c' }]} />, { wrapper });
  expect(childrenOf(screen.root!).map(({ props }) => props.testID as string)).toEqual(['a', undefined, 'b', 'c']);
});

test.each<[ListItemProps, number, number]>([
  [{}, 16, 0],
  [{ paddingLeft: 8 }, 8, 0],
  [{ padding: 4 }, 4, 0],
  [{ padding: '4px 12px' }, 12, 0],
  [{ paddingHorizontal: 24, margin: 2 }, 24, 2],
  [{ paddingHorizontal: 24, paddingLeft: 1, marginHorizontal: 3 }, 1, 3],
])('the line of a row with %j begins with its content', async (space, paddingLeft, marginLeft) => {
  await render(<List items={[{ ...space, divider: { inside: true } }]} />, { wrapper });
  const line = childrenOf(screen.root!)[1]!;
  const { paddingLeft: inner, marginLeft: outer = 0 } = styleOf(line);
  expect([inner, outer]).toEqual([paddingLeft, marginLeft]);
});

test('the outer cells of a grid touch its edge, unless a side keeps its gap', async () => {
  const items = [<Text key="cell">cell</Text>];
  await render(<List.Masonry gapRight="8px" gapTop={4} resetGapTop={false} items={items} />, { wrapper });
  const [grid] = childrenOf(screen.root!);
  expect(styleOf(grid!)).toMatchObject({ marginTop: 0, marginRight: -8, marginBottom: 0 });
  expect(styleOf(screen.getByText('cell').parent!)).toMatchObject({ marginTop: 4, marginRight: 8 });
});
