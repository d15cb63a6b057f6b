import { isText } from './layout.mjs';
import { widthOfLongestWord } from './texts.mjs';

/** In points. Less can't be seen, and letters end within their lines. */
const SLACK = 2;
/** What a text needs that may end in dots. */
const LEAST_WIDTH = 30;

const EVERYWHERE = { left: -Infinity, right: Infinity, top: -Infinity, bottom: Infinity };
const areaOf = ({ x, y, width, height }) => ({ left: x, right: x + width, top: y, bottom: y + height });
const common = (one, other) => ({
  left: Math.max(one.left, other.left),
  right: Math.min(one.right, other.right),
  top: Math.max(one.top, other.top),
  bottom: Math.min(one.bottom, other.bottom),
});
const isSeen = ({ left, right, top, bottom }) => right - left > SLACK && bottom - top > SLACK;
const holds = (around, { left, right, top, bottom }) =>
  left > around.left - SLACK && right < around.right + SLACK && top > around.top - SLACK && bottom < around.bottom + SLACK;

const textOf = ({ props, children }) => (props.text ?? '') + children.map(textOf).join('');
const isHidden = ({ props }) => props.display === 'none' || props.opacity === 0;
const isList = ({ view }) => view.name.endsWith('ScrollView');
const cuts = (node) => isList(node) || /hidden|scroll/.test(node.props.overflow);

/** What stands free of the page's own layout, with a ground of its own, covers others on purpose. */
const covers = ({ props }) => props.position === 'absolute' && props.backgroundColor >>> 24 > 0;

/** Where a customer can scroll to. What is cut off by no list is cut off on purpose, as in carousels. */
const reachIn = (node, area, around) => {
  if (!isList(node)) return cuts(node) ? EVERYWHERE : around;
  const { scrollEnabled = true, horizontal } = node.props;
  const { left, right, top, bottom } = EVERYWHERE;
  const isAcross = horizontal || node.view.name.includes('Horizontal');
  return { ...common(around, area), ...(scrollEnabled && (isAcross ? { left, right } : { top, bottom })) };
};

/** Which texts of a page can't be read where a phone lays them out. */
export const layoutFaults = (page, frameOf, window) => {
  const faults = [];
  let texts = [];
  const tell = (node, fault) => faults.push({ node, fault: `"${textOf(node)}" ${fault}` });
  const look = (node, { sight, reach }) => {
    if (isHidden(node)) return;
    const frame = frameOf(node);
    const area = areaOf(frame);
    if (covers(node)) texts = texts.filter(({ seen }) => !isSeen(common(seen, area)));
    if (isText(node) && textOf(node).trim()) {
      const longest = widthOfLongestWord(node);
      const need = node.props.numberOfLines ? Math.min(longest, LEAST_WIDTH) : longest;
      if (frame.width < need - SLACK || frame.height < SLACK) tell(node, 'has no room');
      else if (!holds(reach, area)) tell(node, 'stands outside the window');
      const seen = common(sight, area);
      for (const other of texts) if (isSeen(common(other.seen, seen))) tell(node, `lies over "${textOf(other.node)}"`);
      texts.push({ node, seen });
    }
    const around = { sight: cuts(node) ? common(sight, area) : sight, reach: reachIn(node, area, reach) };
    for (const child of node.children) look(child, around);
  };
  look(page, { sight: areaOf(window), reach: areaOf(window) });
  return faults;
};
