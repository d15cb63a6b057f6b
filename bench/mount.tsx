import { mean } from 'es-toolkit';
import type { ReactElement } from 'react';
import { flushSync } from 'react-dom';
import { createRoot, type Root } from 'react-dom/client';
import type { Run } from './types.ts';

const draw = (root: Root, tree: ReactElement | null) => flushSync(() => root.render(tree));

/** From nothing to the drawn tree. */
export const mount =
  (Tree: () => ReactElement): Run =>
  () => {
    const root = createRoot(document.createElement('div'));
    const start = performance.now();
    draw(root, <Tree />);
    const time = performance.now() - start;
    draw(root, null);
    return time;
  };

/** The drawn tree once more. */
export const drawAgain = (Tree: () => ReactElement): Run => {
  let root: Root | undefined;
  return () => {
    if (!root) {
      root = createRoot(document.createElement('div'));
      draw(root, <Tree />);
    }
    const start = performance.now();
    draw(root, <Tree />);
    return performance.now() - start;
  };
};

/** Without what the browser does beside: the mean of the quicker half of some runs. Before each, the page has some milliseconds to come to rest. */
export const measureQuickerHalf = async (count: number, rest: number, run: () => Promise<number>): Promise<number> => {
  const times: number[] = [];
  while (times.length < count) {
    await new Promise((resolve) => setTimeout(resolve, rest));
    times.push(await run());
  }
  return mean(times.toSorted((a, b) => a - b).slice(0, count / 2));
};

/** From nothing until a text, or all that is awaited, stands on the page. What becomes visible counts as a change, too. */
export const mountUntil =
  (Tree: () => ReactElement, awaited: string | ((page: HTMLElement) => boolean)): (() => Promise<number>) =>
  async () => {
    const container = document.body.appendChild(document.createElement('div'));
    const root = createRoot(container);
    const start = performance.now();
    const time = await new Promise<number>((resolve) => {
      new MutationObserver((_, observer) => {
        if (!(typeof awaited === 'string' ? container.textContent?.includes(awaited) : awaited(container))) return;
        observer.disconnect();
        resolve(performance.now() - start);
      }).observe(container, { childList: true, subtree: true, characterData: true, attributeFilter: ['aria-hidden'] });
      root.render(<Tree />);
    });
    draw(root, null);
    container.remove();
    return time;
  };
