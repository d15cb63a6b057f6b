import { faultsOf } from './faults.mjs';

const { performance, setTimeout } = globalThis;

/** Every view fills the window, but for the rows of a list: enough for what waits to be measured. */
const WINDOW = { x: 0, y: 0, width: 390, height: 844 };
const { x, y, width, height } = WINDOW;
const ROW = 40;
const INSETS = { top: 47, right: 0, bottom: 34, left: 0 };
/** In milliseconds, how long nothing may change before the customer goes on. */
const REST = 200;

/** The components around a view, without React Native's own. */
const pathOf = (instance) => {
  const names = [];
  for (let { return: fiber } = instance; fiber && names.length < 5; { return: fiber } = fiber) {
    const name = fiber.type?.displayName ?? fiber.type?.name ?? fiber.type?.render?.name;
    if (name && !/^(View|Text|ScrollView|Animated.*)$/.test(name)) names.push(name);
  }
  return names.join(' < ');
};

const withInner = (node) => [node, ...node.children.flatMap(withInner)];
const isList = (node) => withInner(node).some(({ view }) => view.name.endsWith('ScrollView'));
const isPage = ({ view }) => view.name === 'RNSScreen';
/** Phones lay out what lies in it as browsers do. */
const isStrict = ({ view, props }) => view.name === 'LayoutConformance' && props.mode === 'strict';
const isField = ({ view }) => view.name.includes('TextInput');
const isButton = (wanted) => (node) => {
  const { onClick, accessibilityState } = node.props;
  const texts = () => withInner(node).flatMap(({ props }) => [props.accessibilityLabel ?? '', props.text ?? '']);
  return onClick && !accessibilityState?.disabled && texts().some((text) => text.includes(wanted));
};

/** The native views, as React Native draws them, and a customer's fingers. What is wrong with a view is told. */
export const playViews = (platform, onFault) => {
  const screens = new Map();
  const drawn = new WeakSet();
  const measured = new WeakSet();
  let lastChange = 0;
  let tell = () => {};

  const measure = ({ view, props }) => {
    if (measured.has(view)) return;
    measured.add(view);
    if (props.onLayout) tell(view.instance, 'topLayout', { layout: WINDOW, target: view.tag });
    if (view.name === 'RNCSafeAreaProvider') tell(view.instance, 'topInsetsChange', { insets: INSETS, frame: WINDOW });
  };
  /** What changes is a new node, and so is all that it lies in. */
  const draw = (node, { isWithinAccessible = false, isWithinStrict = false } = {}) => {
    if (drawn.has(node)) return;
    drawn.add(node);
    const faults = faultsOf(node, { platform, isWithinAccessible });
    if (isPage(node) && !isWithinStrict) faults.push('Phones lay out by rules of their own');
    for (const fault of faults) onFault(`${fault} in ${pathOf(node.view.instance)}`);
    measure(node);
    const around = { isWithinAccessible: isWithinAccessible || node.props.accessible, isWithinStrict: isWithinStrict || isStrict(node) };
    for (const child of node.children) draw(child, around);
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
      lastChange = performance.now();
      setTimeout(() => children.forEach((child) => draw(child)));
    },
    registerEventHandler: (handler) => (tell = handler),
    dispatchCommand() {},
    setNativeProps() {},
    sendAccessibilityEvent() {},
  };
  const all = () => [...screens.values()].flat().flatMap(withInner);
  /** What lies in the last dialog, or else on the last page. */
  const reachable = () => {
    const views = all();
    const front = views.findLast(({ props }) => props.role === 'dialog') ?? views.findLast(isPage);
    return front ? withInner(front) : [];
  };
  return {
    texts: () => all().flatMap(({ props }) => props.text ?? []),
    /** Types a number, or presses the last button with this text. Answers whether the page is ready for it. */
    use: (wanted) => {
      const isTyped = typeof wanted === 'number';
      const isReady = performance.now() - lastChange > REST;
      const view = isReady && reachable().findLast(isTyped ? isField : isButton(wanted))?.view;
      if (!view) return false;
      lastChange = performance.now();
      if (isTyped) tell(view.instance, 'topChange', { text: String(wanted), eventCount: 1, target: view.tag });
      else tell(view.instance, 'topClick', { target: view.tag });
      return true;
    },
    measures: {
      measure: (_node, done) => done(x, y, width, height, x, y),
      measureInWindow: (_node, done) => done(x, y, width, height),
      measureLayout: (node, _parent, _fail, done) => done(x, y, width, isList(node) ? height : ROW),
    },
  };
};
