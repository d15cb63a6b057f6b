import svgpath from 'svgpath';
import { AurelleIconSet, SolenneIconSet } from './index.ts';

jest.mock('@component-factory/base/icon', () => ({
  createIcon: (name: string, viewBox: number, data: object) => ({ name, viewBox, data }),
}));

type Glyph = { name: string; viewBox: number; data: { fill?: string; outline?: string } };
const sets: [string, Record<string, unknown>][] = [
  ['Aurelle', AurelleIconSet],
  ['Solenne', SolenneIconSet],
];

const reach = (path: string) => {
  const ends: number[] = [];
  svgpath(path)
    .abs()
    .iterate((_segment, _index, x, y) => {
      ends.push(x, y);
    });
  return [Math.min(...ends), Math.max(...ends)];
};

describe.each(sets)('The icon set of %s', (_brand, set) => {
  const glyphs = Object.entries(set) as [string, Glyph][];

  it('exports each glyph under its own name', () => {
    expect(glyphs.filter(([name, glyph]) => glyph.name !== name)).toEqual([]);
  });

  it('draws every glyph, within the grid', () => {
    const faults = glyphs.filter(([, { data }]) => {
      const paths = Object.values(data);
      return paths.length === 0 || paths.some((path) => reach(path).some((end) => !(end >= -0.1 && end <= 24.1)));
    });
    expect(faults.map(([name]) => name)).toEqual([]);
  });
});

it('keeps the sets apart where they share a name', () => {
  const versions = (glyph: unknown) => Object.keys((glyph as Glyph).data);
  expect(versions(AurelleIconSet.X)).toEqual(['fill', 'outline']);
  expect(versions(SolenneIconSet.X)).toEqual(['outline']);
});
