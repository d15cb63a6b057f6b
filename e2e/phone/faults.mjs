const LENGTHS =
  /^((min|max)?(width|height)|(margin|padding|inset).*|border.*(width|radius)|top|right|bottom|left|start|end|.*gap|flexBasis)$/i;
const WORDS = { position: /^(absolute|relative|static)$/, display: /^(flex|none|contents)$/, overflow: /^(visible|hidden|scroll)$/ };
const WHOLE_NUMBERS = /^(zIndex|numberOfLines|maxLength)$/;
/** Roles of views that lead to others: a screen reader reaches those one by one. */
const GROUPS = /^(alert|dialog|none|tablist)$/;

const isDropped = ([name, value]) => {
  const known = LENGTHS.test(name) ? /^(auto|-?[\d.]+%?)$/ : WORDS[name];
  return known !== undefined && typeof value === 'string' && !known.test(value);
};

/** A phone keeps 32 bits: the rest is another number, often one below zero. */
const isCut = ([name, value]) => WHOLE_NUMBERS.test(name) && Math.abs(value) >= 2 ** 31;

const lineHeights = ({ props, children }, around) => {
  const own = props.lineHeight ?? around;
  const parts = children.filter(({ view }) => /^RCT(Raw|Virtual)Text$/.test(view.name));
  return props.text ? [own] : parts.flatMap((part) => lineHeights(part, own));
};

/** The role and the states of a view that no screen reader reaches. */
const unheard = ({ view, props }) => {
  if (props.accessible || view.name.includes('Text')) return [];
  const states = Object.entries(props.accessibilityState ?? {}).filter(([, isSo]) => isSo);
  return [props.role ?? props.accessibilityRole ?? 'none', ...states.map(([name]) => name)].filter((word) => !GROUPS.test(word));
};

/** React Native translates them for views and texts alone. Drawings and covered pages are out of a screen reader’s reach anyway. */
const untranslated = ({ view, props }) =>
  /Text|^RNSVG|^RNSScreen$/.test(view.name) ? [] : Object.keys(props).filter((name) => name.startsWith('aria-'));

/** What phones do with a drawn view otherwise than browsers. */
export const faultsOf = (node, { platform, isWithinAccessible }) => {
  const styles = Object.entries(node.props);
  const heights = platform === 'android' && node.view.name === 'RCTText' ? [...new Set(lineHeights(node))] : [];
  return [
    ...styles.filter(isDropped).map((style) => `Phones drop ${style.join(': ')}`),
    ...styles.filter(isCut).map((style) => `Phones read another number in ${style.join(': ')}`),
    ...(heights.length > 1 ? [`Android gives all lines the height of a text's last part, of ${heights.join(', ')}`] : []),
    ...untranslated(node).map((name) => `Phones ignore ${name} on ${node.view.name}`),
    ...(isWithinAccessible ? [] : unheard(node)).map((word) => `Without "accessible", phones ignore "${word}"`),
  ];
};
