// Lays views out with React Native's own layout engine.
import Yoga, { Align, Display, Edge, Errata, FlexDirection, Gutter, Justify, Overflow, PositionType, Wrap } from 'yoga-layout';
import { memoize } from 'es-toolkit/function';
import { sizeOfText } from './texts.mjs';

const WORDS = {
  alignContent: Align,
  alignItems: Align,
  alignSelf: Align,
  display: Display,
  flexDirection: FlexDirection,
  flexWrap: Wrap,
  justifyContent: Justify,
  overflow: Overflow,
};
const GAPS = { gap: Gutter.All, rowGap: Gutter.Row, columnGap: Gutter.Column };
const SIDES = { '': Edge.All, Inline: Edge.Horizontal, Block: Edge.Vertical, ...Edge };
const SIDED = /^(margin|padding|border|inset)(|Left|Right|Top|Bottom|Start|End|Horizontal|Vertical|Inline|Block)(Width)?$/;
const PLAIN = /^(aspectRatio|flex(Grow|Shrink|Basis)?|width|height|(min|max)(Width|Height))$/;
const FULL = { position: 'absolute', top: 0, left: 0, width: '100%', height: '100%' };

/** As Yoga writes the names of styles, and their words. */
const capitalize = memoize((word) => word.replace(/(^|-)./g, (start) => start.at(-1).toUpperCase()));

/** How a box takes a style, if that has to do with the layout. */
const setterOf = memoize((name) => {
  const [, kind, side] = SIDED.exec(name) ?? [];
  const setter = `set${capitalize(kind ?? name)}`;
  if (name in WORDS) return (box, word) => box[setter](WORDS[name][capitalize(word)]);
  if (name === 'position') return (box, word) => box.setPositionType(PositionType[capitalize(word)]);
  if (name in GAPS) return (box, length) => box.setGap(GAPS[name], length);
  if (PLAIN.test(name)) return (box, length) => box[setter](length);
  if (/^(left|right|top|bottom|start|end)$/.test(name)) return (box, length) => box.setPosition(Edge[capitalize(name)], length);
  if (kind === 'inset') return (box, length) => box.setPosition(SIDES[side], length);
  return kind && ((box, length) => box[setter](SIDES[side], length));
});

const rulesWith = (errata) => {
  const rules = Yoga.Config.create();
  rules.setErrata(errata);
  rules.setPointScaleFactor(3);
  return rules;
};
/** By the modes of `LayoutConformance`: what doesn't lie in a strict one isn't laid out as in browsers. */
const RULES = { strict: rulesWith(Errata.None), compatibility: rulesWith(Errata.All) };

export const isText = ({ view }) => view.name === 'RCTText';
export const isField = ({ view }) => view.name.includes('TextInput');
const isDrawing = ({ view }) => view.name.startsWith('RNSVG');
const fillsScreen = ({ view }) => /^(RNSScreen|RNSModalScreen|RNSScreenStack|RCTModalHostView)$/.test(view.name);

const build = (node, rulesAround) => {
  const rules = RULES[node.props.mode] ?? rulesAround;
  const box = Yoga.Node.create(rules);
  const styles = fillsScreen(node) ? { ...node.props, ...FULL } : node.props;
  for (const name in styles) if (/string|number/.test(typeof styles[name])) setterOf(name)?.(box, styles[name]);
  if (styles.transform) box.setAlwaysFormsContainingBlock(true);
  if (isText(node) || isField(node)) box.setMeasureFunc((room) => sizeOfText(node, room));
  // Of a view in a text, phones show no more than fits in a line: here, it has no room at all.
  const hasBoxes = !isText(node) && !isField(node) && !isDrawing(node) && styles.display !== 'none';
  const inner = hasBoxes ? node.children.map((child) => build(child, rules)) : [];
  inner.forEach((child, index) => box.insertChild(child.box, index));
  return { node, box, inner };
};

const lengthOf = (value = 0, whole) => (typeof value === 'string' ? (Number.parseFloat(value) / 100) * whole : value);
const place = ({ node, box, inner }, around, frames) => {
  const { left, top, width, height } = box.getComputedLayout();
  const frame = { left, top, width, height, x: around.x + left, y: around.y + top };
  for (const { translateX, translateY } of node.props.transform ?? []) {
    frame.x += lengthOf(translateX, width);
    frame.y += lengthOf(translateY, height);
  }
  frames.set(node.view, frame);
  for (const child of inner) place(child, frame, frames);
  box.free();
};

/** The frame of each view: `left` and `top` in what it lies in, `x` and `y` on the screen. */
export const layOut = (nodes, { width, height }) => {
  const screen = build({ view: { name: 'Screen' }, props: { width, height }, children: nodes }, RULES.compatibility);
  screen.box.calculateLayout(width, height);
  const frames = new Map();
  place(screen, { x: 0, y: 0 }, frames);
  return frames;
};
