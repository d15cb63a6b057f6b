/*
 * Scrolls a strip until its active tab is revealed. Layout callbacks for the view, the strip and
 * its tabs fill the state; when the active tab's place or one of the widths changes, a timer
 * starts anew, and when it fires the offset is worked out from the latest values.
 */
import type { BoxHandle } from '@component-factory/base';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { Reveal } from './reveal.ts';

type Layout = { x: number; width: number; height: number };

/** Knows where the active tab of a strip stands, and scrolls there when that changes. */
export const useTabStrip = (active: number, reveal: Reveal, delay = 0) => {
  const view = useRef<BoxHandle>(null);
  const [viewWidth, setViewWidth] = useState(0);
  const [stripWidth, setStripWidth] = useState(0);
  const [tabs, setTabs] = useState<Readonly<Record<number, Layout>>>({});
  const tab = tabs[active];

  const show = useEffectEvent(() => {
    if (!tab || !view.current) return;
    const { x } = view.current.getScrollOffset();
    // The furthest offset that still fills the view: a strip of 500 in a view of 300 stops at 200,
    // one narrower than its view at 0.
    const end = Math.max(0, stripWidth - viewWidth);
    const next = Math.min(reveal(tab, { x, width: viewWidth }), end);
    if (next !== x) view.current.scrollTo({ x: next });
  });
  useEffect(() => {
    const timer = setTimeout(show, delay);
    return () => clearTimeout(timer);
  }, [tab?.x, tab?.width, viewWidth, stripWidth, delay]);

  return {
    tab,
    viewProps: { ref: view, onLayoutChanged: ({ width }: Layout) => setViewWidth(width) },
    stripProps: { onLayoutChanged: ({ width }: Layout) => setStripWidth(width) },
    placeTab: (index: number) => (layout: Layout) => setTabs((known) => ({ ...known, [index]: layout })),
  };
};
