import type { DesignSystemTheme } from '@component-factory/base/theme';
import { Aurelle } from '@component-factory/theme-aurelle';
import { Solenne } from '@component-factory/theme-solenne';

type Leaf = readonly [path: string, value: unknown];
type Colors = Readonly<Record<string, string>>;

const leaves = (value: unknown, path = ''): Leaf[] =>
  typeof value === 'object' && value !== null
    ? Object.entries(value).flatMap(([key, member]) => leaves(member, `${path}.${key}`))
    : [[path, value]];

const canBeDrawn = ({ typography, colorPalette }: DesignSystemTheme, [path, value]: Leaf) => {
  if (typeof value === 'number') return Number.isFinite(value);
  if (typeof value !== 'string') return true;
  const [, family, shade] = /^(color_\d\d)\.(\d+)$/.exec(value) ?? [];
  if (family !== undefined && shade !== undefined) return (colorPalette as Readonly<Record<string, Colors>>)[family]?.[shade] !== undefined;
  if (path.endsWith('.colorToken')) return ![undefined, 'transparent'].includes((typography.colorTokens as Colors)[value]);
  if (path.endsWith('.colorsLevel')) return value in typography.colors;
  if (/^(body|headline|microcopy|subtitle)-/.test(value)) return value in typography.appearances;
  return !/undefined|NaN/.test(value);
};

test.each([Aurelle, Solenne])('$themeName: all that the component records name can be drawn', (theme) => {
  expect(leaves(theme.components).filter((leaf) => !canBeDrawn(theme, leaf))).toEqual([]);
});
