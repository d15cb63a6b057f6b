import { Dimensions, StyleSheet } from 'react-native';
import type { DesignSystemTheme } from '#theme/types.ts';
import type { NativeStyle } from './types.ts';

/** A way to a style leads from entry to entry: cheaper than to write a key's text at every drawing. */
type Step = { ways: { name: string; values: Map<unknown, Step> }[]; style?: NativeStyle };
type Tree = { root: Step; steps: number };

const LIMIT = 20_000; // steps: some thousand styles
let trees = new WeakMap<DesignSystemTheme, Tree>();
Dimensions.addEventListener('change', () => (trees = new WeakMap())); // lengths may be shares of the screen

const treeOf = (theme: DesignSystemTheme): Tree => {
  const known = trees.get(theme);
  if (known && known.steps < LIMIT) return known;
  const tree = { root: { ways: [] }, steps: 0 };
  trees.set(theme, tree);
  return tree;
};

/** Mostly the same entry follows, so that few names are compared. */
const valuesOf = ({ ways }: Step, name: string): Map<unknown, Step> => {
  for (const way of ways) if (way.name === name) return way.values;
  const values = new Map<unknown, Step>();
  ways.push({ name, values });
  return values;
};

const follow = (tree: Tree, step: Step, name: string, value: unknown): Step => {
  const values = valuesOf(step, name);
  const known = values.get(value);
  if (known) return known;
  const added: Step = { ways: [] };
  values.set(value, added);
  tree.steps += 1;
  return added;
};

/** Nothing where a function or a nested record stands in a record: those can't be told by their contents. */
const find = (tree: Tree, kind: string, records: readonly (object | undefined)[]): Step | undefined => {
  let step = follow(tree, tree.root, 'kind', kind);
  for (const given of records) {
    const record = given as Readonly<Record<string, unknown>> | undefined;
    for (const name in record) {
      const value = record[name];
      if (typeof value === 'object' || typeof value === 'function') return undefined;
      step = follow(tree, step, name, value);
    }
    step = follow(tree, step, 'end', true);
  }
  return step;
};

/** Equal records give the same style object, made once for each theme and kind. */
export const keepByValue = (
  theme: DesignSystemTheme,
  kind: string,
  records: readonly (object | undefined)[],
  make: () => NativeStyle,
): NativeStyle => {
  const found = find(treeOf(theme), kind, records);
  if (!found) return make();
  found.style ??= StyleSheet.create({ style: make() }).style;
  return found.style;
};
