const { setTimeout } = globalThis;

/** Every view fills the window: enough for what waits to be measured. */
const WINDOW = { x: 0, y: 0, width: 390, height: 844 };
const { x, y, width, height } = WINDOW;
const INSETS = { top: 47, right: 0, bottom: 34, left: 0 };

const LENGTHS =
  /^((min|max)?(width|height)|(margin|padding|inset).*|border.*(width|radius)|top|right|bottom|left|start|end|.*gap|flexBasis)$/i;
const WORDS = { position: /^(absolute|relative|static)$/, display: /^(flex|none|contents)$/, overflow: /^(visible|hidden|scroll)$/ };

const isDropped = ([name, value]) => {
  const known = LENGTHS.test(name) ? /^(auto|-?[\d.]+%?)$/ : WORDS[name];
  return known !== undefined && typeof value === 'string' && !known.test(value);
};

/** The components around a view, without React Native's own. */
const pathOf = (instance) => {
  const names = [];
  for (let { return: fiber } = instance; fiber && names.length < 5; { return: fiber } = fiber) {
    const name = fiber.type?.displayName ?? fiber.type?.name ?? fiber.type?.render?.name;
    if (name && !/^(View|Text|ScrollView|Animated.*)$/.test(name)) names.push(name);
  }
  return names.join(' < ');
};

/** The native views, as React Native draws them: `all` gives those on the screen. Styles that a phone drops are told. */
export const playViews = (onDropped) => {
  const screens = new Map();
  const measured = new WeakSet();
  let tell = () => {};

  const check = (instance, props) => {
    for (const entry of Object.entries(props ?? {}).filter(isDropped)) onDropped(`${entry.join(': ')} in ${pathOf(instance)}`);
  };
  const measure = ({ view, props, children }) => {
    if (!measured.has(view)) {
      measured.add(view);
      if (props.onLayout) tell(view.instance, 'topLayout', { layout: WINDOW, target: view.tag });
      if (view.name === 'RNCSafeAreaProvider') tell(view.instance, 'topInsetsChange', { insets: INSETS, frame: WINDOW });
    }
    children.forEach(measure);
  };
  const change = (node, props) => {
    check(node.view.instance, props);
    return { ...node, props: { ...node.props, ...props } };
  };

  globalThis.nativeFabricUIManager = {
    createNode: (tag, name, _screen, props, instance) => {
      check(instance, props);
      return { view: { tag, name, instance }, props: props ?? {}, children: [] };
    },
    cloneNodeWithNewProps: change,
    cloneNodeWithNewChildren: (node) => ({ ...node, children: [] }),
    cloneNodeWithNewChildrenAndProps: (node, props) => ({ ...change(node, props), children: [] }),
    appendChild: (parent, child) => parent.children.push(child),
    createChildSet: () => [],
    appendChildToSet: (set, child) => set.push(child),
    completeRoot: (screen, children) => {
      screens.set(screen, children);
      setTimeout(() => children.forEach(measure));
    },
    registerEventHandler: (handler) => (tell = handler),
    measure: (_node, done) => done(x, y, width, height, x, y),
    measureInWindow: (_node, done) => done(x, y, width, height),
    measureLayout: (_node, _parent, _fail, done) => done(x, y, width, height),
    dispatchCommand() {},
    setNativeProps() {},
    sendAccessibilityEvent() {},
  };
  const withInner = (node) => [node, ...node.children.flatMap(withInner)];
  return { all: () => [...screens.values()].flat().flatMap(withInner) };
};
