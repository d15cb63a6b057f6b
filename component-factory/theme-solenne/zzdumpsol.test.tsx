import { writeFileSync } from 'node:fs';
import * as icons from '@component-factory/icons/aurelle';
import * as solenneIcons from '@component-factory/icons/solenne';
import { Solenne } from './layers/Solenne.ts';
import { SolenneDark } from './layers/SolenneDark.ts';

test('dump', () => {
  const names = new Map<unknown, string>();
  for (const [set, all] of [['A', icons], ['S', solenneIcons]] as const) for (const [name, glyph] of Object.entries(all as Record<string, any>))
    for (const v of Object.keys(glyph))
      if (typeof glyph[v] === 'function' || typeof glyph[v] === 'object') names.set(glyph[v], `<${set}:${name} ${v}>`);
  for (const [theme, out] of [
    [Solenne, 'light'],
    [SolenneDark, 'dark'],
  ] as const) {
    const colors = new Map<string, string>();
    for (const [f, s] of Object.entries(theme.colorPalette))
      for (const [k, v] of Object.entries(s)) if (!colors.has(v)) colors.set(v, `${f.replace('color_', 'c')}/${k}`);
    const shadows = new Map<unknown, string>(Object.entries(theme.shadows.tokens).map(([k, v]) => [v, `<${k}>`]));
    const col = (s: string) => s.replace(/#[0-9A-F]{6}/g, (h) => colors.get(h) ?? h);
    const show = (v: unknown, pad: string): string => {
      if (names.has(v)) return names.get(v)!;
      if (shadows.has(v)) return shadows.get(v)!;
      if (typeof v === 'string') return /#[0-9A-F]{6}/.test(v) ? col(v) : `"${v}"`;
      if (typeof v === 'function') return '<fn>';
      if (v === null || typeof v !== 'object') return String(v);
      if (Array.isArray(v)) {
        return `[${v.map((x) => show(x, pad + '  ')).join(', ')}]`;
      }
      const inner = Object.entries(v).map(([k, x]) => [k, show(x, pad + '  ')] as const);
      const one = `{${inner.map(([k, x]) => `${k} ${x}`).join(', ')}}`;
      if (one.length < 150 && !one.includes('\n')) return one;
      return inner.map(([k, x]) => `\n${pad}  ${k}: ${x}`).join('');
    };
    const lines = Object.entries(theme.components)
      .sort()
      .map(([k, v]) => `## ${k} ${show(v, '')}`);
    writeFileSync(`/tmp/solenne-${out}.txt`, lines.join('\n') + '\n');
    const { components, lottieAnimations, ...rest } = theme;
    writeFileSync(`/tmp/solenne-${out}-core.txt`, show(rest, '') + '\n');
  }
});
