import { isEqual } from 'es-toolkit';
import type { ComponentRef, Ref } from 'react';
import type { LayoutChangeEvent, ScrollView, View } from 'react-native';
import { distinctUntilChanged, map, type Observable, ReplaySubject } from 'rxjs';
import { mergeRefs } from '#interaction/merge.ts';
import { measureOnPage } from '#platform/measureElement.ts';

export type NativeBox = ComponentRef<typeof View> | ComponentRef<typeof ScrollView>;

type Rectangle = { x: number; y: number; width: number; height: number };
export type BoxLayout = Rectangle & { pageX: number; pageY: number; platformSpecific: { platform: 'native'; properties?: NativeBox } };
export type BoxMeasurement = Rectangle & { top: number; left: number; bottom: number; right: number; scrollX: number; scrollY: number };
export type MeasureOptions = {
  /** Measures again until the box has a place and a size. */
  forceNonNullable?: boolean;
  /** A phone's page doesn't scroll: there is nothing to ignore. */
  ignoreScrollValues?: boolean;
};
export type ScrollTarget = { x?: number; y?: number; animated?: boolean };

/** What a box's `ref` receives. */
export type BoxHandle = {
  /** Rejects when the box isn't mounted, or no longer. */
  measure: () => Promise<BoxLayout>;
  /** In coordinates of the window; rejects as `measure` does, and when the box keeps no size. */
  measureInLayout: (options?: MeasureOptions) => Promise<BoxMeasurement>;
  /** The latest layout at once, then each new one. */
  listenLayout: () => Observable<BoxLayout>;
  listenResize: () => Observable<{ width: number; height: number }>;
  scrollTo: (target: ScrollTarget) => void;
  getScrollOffset: () => { x: number; y: number };
  /** The view whose style an animation changes. */
  getAnimatableRef: () => NativeBox | null;
};

export type BoxController = {
  /** Takes the view and hands the handle on to the box's own reference; gives back what ends both. */
  attach: (view: NativeBox | null, ref?: Ref<BoxHandle>) => () => void;
  reportLayout: (event: LayoutChangeEvent) => void;
  reportScroll: (offset: { x: number; y: number }) => void;
};

const ATTEMPTS = 30;
const nextFrame = () => new Promise<unknown>((resolve) => requestAnimationFrame(resolve));
const isComplete = ({ x, y, width, height }: Partial<Rectangle>) => Boolean(width && height) && x !== undefined && y !== undefined;

export const createBoxController = (): BoxController => {
  const layouts = new ReplaySubject<BoxLayout>(1);
  const pending = new Set<(reason: Error) => void>();
  let view: NativeBox | null = null;
  let scrollOffset = { x: 0, y: 0 };

  /** An answer of the view; a view that goes away never answers. */
  const ask = <T>(question: (mounted: NativeBox, answer: (value: T) => void) => void): Promise<T> =>
    new Promise((resolve, reject) => {
      if (!view) return reject(new Error('The box is not mounted.'));
      pending.add(reject);
      return question(view, (value) => {
        pending.delete(reject);
        resolve(value);
      });
    });

  const measure = () =>
    ask<BoxLayout>((mounted, answer) =>
      mounted.measure((x, y, width, height, pageX, pageY) =>
        answer({ x, y, width, height, pageX, pageY, platformSpecific: { platform: 'native', properties: mounted } }),
      ),
    );

  const measureInWindow = () =>
    ask<Rectangle>((mounted, answer) => measureOnPage(mounted, (x, y, width, height) => answer({ x, y, width, height })));

  const measureUntilComplete = async (attempts: number): Promise<Rectangle> => {
    const rectangle = await measureInWindow();
    if (isComplete(rectangle)) return rectangle;
    if (attempts <= 1) throw new Error('The box has no size.');
    await nextFrame();
    return measureUntilComplete(attempts - 1);
  };

  const measureInLayout = async ({ forceNonNullable = false }: MeasureOptions = {}): Promise<BoxMeasurement> => {
    await Promise.resolve();
    const rectangle = await (forceNonNullable ? measureUntilComplete(ATTEMPTS) : measureInWindow());
    const { x, y, width, height } = rectangle;
    return { ...rectangle, top: y, left: x, bottom: y + height, right: x + width, scrollX: 0, scrollY: 0 };
  };

  const handle: BoxHandle = {
    measure,
    measureInLayout,
    listenLayout: () => layouts.pipe(distinctUntilChanged(isEqual)),
    listenResize: () =>
      layouts.pipe(
        map(({ width, height }) => ({ width, height })),
        distinctUntilChanged(isEqual),
      ),
    scrollTo: ({ x, y, animated = true }) => {
      if (view && 'scrollTo' in view) view.scrollTo({ x, y, animated });
    },
    getScrollOffset: () => scrollOffset,
    getAnimatableRef: () => view,
  };

  const rejectIfRemoved = () => {
    if (view) return; // only its reference has changed
    for (const reject of pending) reject(new Error('The box was removed.'));
    pending.clear();
  };

  const attach = (mounted: NativeBox | null, ref?: Ref<BoxHandle>) => {
    view = mounted;
    const detach = mergeRefs([ref])(handle);
    return () => {
      view = null;
      detach?.();
      queueMicrotask(rejectIfRemoved);
    };
  };

  return {
    attach,
    reportLayout: ({ nativeEvent: { layout } }) => {
      const { x, y, width, height } = layout;
      layouts.next({ x, y, width, height, pageX: 0, pageY: 0, platformSpecific: { platform: 'native' } });
      measure().then(
        ({ pageX, pageY }) => layouts.next({ x, y, width, height, pageX, pageY, platformSpecific: { platform: 'native' } }),
        () => {}, // removed meanwhile: nobody is left to tell
      );
    },
    reportScroll: (offset) => {
      scrollOffset = offset;
    },
  };
};
