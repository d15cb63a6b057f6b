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

/** Milliseconds in which what the last run left behind ends. */
const REST = 20;

/** From nothing until a text, or all that is awaited, stands on the page. What becomes visible counts as a change, too. */
export const mountUntil =
  (Tree: () => ReactElement, awaited: string | ((page: HTMLElement) => boolean)): Run =>
  async () => {
    await new Promise((resolve) => setTimeout(resolve, REST));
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
