import vm from 'node:vm';

const { performance, queueMicrotask, setTimeout } = globalThis;

/** How to make again, in either runtime, what a reference stands for. */
const makers = new WeakMap();
const refer = (maker, reference = {}) => {
  makers.set(reference, maker);
  return Object.assign(reference, { __serializableRef: true });
};
const make = (reference, runtime) => makers.get(reference)?.(runtime);

const once = (maker) => {
  const made = new Map();
  return (runtime) => {
    if (!made.has(runtime)) made.set(runtime, maker(runtime));
    return made.get(runtime);
  };
};
const constant = (value) => refer(() => value);
const list = (references) => (runtime) => runtime.Array.from(references, (reference) => make(reference, runtime));
const record = (references) => (runtime) => {
  const made = new runtime.Object();
  for (const name of Object.keys(references)) made[name] = make(references[name], runtime);
  return made;
};
const worklet = (references) => (runtime) => runtime.__valueUnpacker(record(references)(runtime));

/** The phone's UI thread: a runtime of its own, on which worklets run. `restyle` hears what they make of the views. */
export const playWorklets = (onError, restyle) => {
  const react = globalThis;
  const ui = vm.createContext(vm.constants.DONT_CONTEXTIFY);
  const commons = new WeakMap();

  const safely = (job) => {
    try {
      job();
    } catch (error) {
      onError(error);
    }
  };
  const later = (job, delay = 0) => void setTimeout(() => safely(job), delay);
  const loadUnpackers = (...files) => {
    for (let index = 0; index + 2 < files.length; index += 3) vm.runInContext(files[index], ui).call({}); // code, place, source map
  };

  const moduleFor = (own) => {
    const run = (reference) => make(make(reference, ui)(), own);
    return {
      loadUnpackersWithCode: loadUnpackers,
      createSerializableNull: () => constant(null),
      createSerializableUndefined: () => constant(undefined),
      createSerializableBoolean: constant,
      createSerializableNumber: constant,
      createSerializableString: constant,
      createSerializableRegExp: (pattern, flags) => refer((runtime) => new runtime.RegExp(pattern, flags)),
      createSerializableArray: (items, isKept) => refer(isKept ? once(list(items)) : list(items)),
      createSerializableObject: (entries, isKept) => refer(isKept ? once(record(entries)) : record(entries)),
      createSerializableWorklet: (parts, isKept) => refer(isKept ? once(worklet(parts)) : worklet(parts)),
      createSerializableLEGACY: (parts) => refer('__workletHash' in parts ? worklet(parts) : record(parts)),
      createSerializableSet: (items) => refer((runtime) => new runtime.Set(list(items)(runtime))),
      createSerializableMap: (keys, values) =>
        refer((runtime) => new runtime.Map(Array.from(keys, (key, index) => [make(key, runtime), make(values[index], runtime)]))),
      createSerializableNonWorkletFunction: (work, name = work.name) => {
        const maker = (runtime) => (runtime === own ? work : refer(maker, runtime.__remoteFunctionUnpacker(name)));
        return refer(maker);
      },
      makeWeakSerializableRef: (reference) => refer(makers.get(reference)),
      derefWeakSerializableRef: (reference) => reference,
      /** A shared value lives on the UI thread, where the other runtime asks for it. */
      createShareable: (home, initial, _isAtOnce, decorate, decorateGuest) => {
        const maker = once((runtime) =>
          runtime === ui
            ? ui.__shareableHostUnpacker(make(initial, ui), make(decorate, ui))
            : runtime.__shareableGuestUnpacker(home, refer(maker), make(decorateGuest, runtime)),
        );
        return refer(maker);
      },
      /** A number or a flag that both runtimes read and write. */
      createSynchronizable: (value) => {
        const common = { value };
        const maker = (runtime) => {
          const reference = refer(maker);
          commons.set(reference, common);
          return runtime.__synchronizableUnpacker(reference, true);
        };
        return maker(own);
      },
      synchronizableGetDirty: (reference) => commons.get(reference).value,
      synchronizableSetDirty: (reference, value) => (commons.get(reference).value = value),
      runOnUISync: run,
      runOnRuntimeSyncWithId: (_id, reference) => run(reference),
      scheduleOnUI: (worklets, details) =>
        later(() => {
          const given = make(details, ui);
          make(worklets, ui).forEach((work, index) => safely(() => work(...(given?.[index] ?? []))));
        }),
      scheduleOnRN: (work, details) => later(() => make(work, react)(...(make(details, react) ?? []))),
      getUIRuntimeHolder: () => ({}),
      getUISchedulerHolder: () => ({}),
    };
  };

  react.__workletsModuleProxy = moduleFor(react);
  const uiModule = moduleFor(ui);
  for (const name of Object.keys(uiModule)) ui[`_${name}`] = uiModule[name];
  Object.assign(ui, {
    global: ui,
    __RUNTIME_KIND: 2,
    __RUNTIME_NAME: 'UI',
    _WORKLET: true,
    __workletsModuleProxy: uiModule,
    HermesInternal: { enqueueJob: queueMicrotask },
    __nativeRequestAnimationFrame: (draw) => later(() => draw(performance.now()), 16),
    __drainMicrotasks() {},
    _getAnimationTimestamp: () => performance.now(),
    _updateProps: (changes) => changes.forEach(({ shadowNodeWrapper, updates }) => restyle(shadowNodeWrapper.tag, updates)),
    _maybeFlushUIUpdatesQueue() {},
  });
};
