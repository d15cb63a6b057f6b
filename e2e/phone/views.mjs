import { faultsOf } from './faults.mjs';
import { isField, layOut } from './layout.mjs';
import { layoutFaults } from './layoutFaults.mjs';

const { setTimeout } = globalThis;

const WINDOW = { x: 0, y: 0, width: 390, height: 844 };
const INSETS = { top: 47, right: 0, bottom: 34, left: 0 };
/** How often the customer looks at a page that no longer changes before they go on. */
const LOOKS = 3;
/** How often in all they look at one where something seems wrong: it may be on its way. */
const DOUBTS = 30;

/** The components around a view, without React Native's own. */
const pathOf = (instance) => {
  const names = [];
  for (let { return: fiber } = instance; fiber && names.length < 5; { return: fiber } = fiber) {
    const name = fiber.type?.displayName ?? fiber.type?.name ?? fiber.type?.render?.name;
    if (name && !/^(View|Text|ScrollView|Animated.*|.*Base)$/.test(name)) names.push(name);
  }
  return names.join(' < ');
};

const withInner = (node, found = []) => {
  found.push(node);
  for (const child of node.children) withInner(child, found);
  return found;
};
const isPage = ({ view }) => view.name === 'RNSScreen';
const isButton = (wanted) => (node) => {
  const { onClick, accessibilityState } = node.props;
  const texts = () => withInner(node).flatMap(({ props }) => [props.accessibilityLabel ?? '', props.text ?? '']);
  return onClick && !accessibilityState?.disabled && texts().some((text) => text.includes(wanted));
};

/** The native views, as React Native draws them, and a customer's fingers. What is wrong with a view is told. */
export const playViews = (platform, onFault) => {
  const screens = new Map();
  const drawn = new WeakSet();
  /** The styles that animations gave to views, by the views' tags. */
  const animated = new Map();
  /** The layout that each view has heard of. */
  const heard = new WeakMap();
  let looks = 0;
  let doubts = 0;
  let tell = () => {};

  const roots = () => [...screens.values()].flat();
  /** The node as animations have left it. */
  const animate = (node) => {
    const children = node.children.map(animate);
    const styles = animated.get(node.view.tag);
    const isSame = !styles && children.every((child, index) => child === node.children[index]);
    return isSame ? node : { ...node, props: { ...node.props, ...styles }, children };
  };
  /** What is on the screen, until something changes. */
  let picture;
  const look = () => {
    if (picture) return picture;
    const nodes = roots().map(animate);
    picture = { views: nodes.flatMap((node) => withInner(node)), frames: layOut(nodes, WINDOW) };
    return picture;
  };
  const frameOf = ({ view }) => look().frames.get(view) ?? { left: 0, top: 0, x: 0, y: 0, width: 0, height: 0 };

  const tellLayout = ({ view, props }) => {
    const frame = look().frames.get(view);
    if (!frame) return;
    const layout = { x: frame.left, y: frame.top, width: frame.width, height: frame.height };
    const news = JSON.stringify(layout);
    if (news === heard.get(view)) return;
    heard.set(view, news);
    if (props.onLayout) tell(view.instance, 'topLayout', { layout, target: view.tag });
    if (view.name === 'RNCSafeAreaProvider') tell(view.instance, 'topInsetsChange', { insets: INSETS, frame: WINDOW });
  };
  /** What changes is a new node, and so is all that it lies in. */
  const draw = (node, isWithinAccessible = false) => {
    if (drawn.has(node)) return;
    drawn.add(node);
    for (const fault of faultsOf(node, { platform, isWithinAccessible })) onFault(`${fault} in ${pathOf(node.view.instance)}`);
    for (const child of node.children) draw(child, isWithinAccessible || node.props.accessible);
  };
  const change = (node, props) => ({ ...node, props: { ...node.props, ...props } });

  globalThis.nativeFabricUIManager = {
    createNode: (tag, name, _screen, props, instance) => ({ view: { tag, name, instance }, props: props ?? {}, children: [] }),
    cloneNodeWithNewProps: change,
    cloneNodeWithNewChildren: (node) => ({ ...node, children: [] }),
    cloneNodeWithNewChildrenAndProps: (node, props) => ({ ...change(node, props), children: [] }),
    appendChild: (parent, child) => parent.children.push(child),
    createChildSet: () => [],
    appendChildToSet: (set, child) => set.push(child),
    completeRoot: (screen, children) => {
      screens.set(screen, children);
      picture = undefined;
      looks = 0;
      setTimeout(() => {
        children.forEach((child) => draw(child));
        look().views.forEach(tellLayout);
      });
    },
    registerEventHandler: (handler) => (tell = handler),
    dispatchCommand() {},
    setNativeProps() {},
    sendAccessibilityEvent() {},
  };
  /** The last dialog, or else the last page. */
  const front = () => look().views.findLast(({ props }) => props.role === 'dialog') ?? look().views.findLast(isPage);
  /** Gives styles to a view without React, as animations do. */
  const restyle = (tag, styles) => {
    animated.set(tag, { ...animated.get(tag), ...styles });
    picture = undefined;
  };
  /** Brings a view from below the window to its middle. */
  const scrollTo = (node) => {
    const { y, height } = frameOf(node);
    if (y + height <= WINDOW.height) return;
    const list = look().views.findLast((around) => around.view.name === 'RCTScrollView' && withInner(around).includes(node));
    if (list) restyle(list.children.at(-1).view.tag, { transform: [{ translateY: WINDOW.height / 2 - y }] });
  };
  return {
    restyle,
    texts: () => roots().flatMap((node) => withInner(node).flatMap(({ props }) => props.text ?? [])),
    /** Whether the page in front has come to rest. What can't be read on it is told. */
    isReady: () => {
      looks += 1;
      const page = looks >= LOOKS && front();
      if (!page) return false;
      const faults = layoutFaults(page, frameOf, WINDOW);
      if (faults.length > 0 && (doubts += 1) < DOUBTS) return false;
      for (const { node, fault } of faults) onFault(`${fault} in ${pathOf(node.view.instance)}`);
      return true;
    },
    /** Types a number, or presses the last button with this text. Answers whether there is one. */
    use: (wanted) => {
      const isTyped = typeof wanted === 'number';
      const node = withInner(front()).findLast(isTyped ? isField : isButton(wanted));
      if (!node) return false;
      scrollTo(node);
      const { view } = node;
      looks = 0;
      doubts = 0;
      if (isTyped) tell(view.instance, 'topChange', { text: String(wanted), eventCount: 1, target: view.tag });
      else tell(view.instance, 'topClick', { target: view.tag });
      return true;
    },
    measures: {
      measure: (node, done) => {
        const { left, top, width, height, x, y } = frameOf(node);
        done(left, top, width, height, x, y);
      },
      measureInWindow: (node, done) => {
        const { x, y, width, height } = frameOf(node);
        done(x, y, width, height);
      },
      measureLayout: (node, parent, _fail, done) => {
        const { x, y, width, height } = frameOf(node);
        done(x - frameOf(parent).x, y - frameOf(parent).y, width, height);
      },
    },
  };
};
