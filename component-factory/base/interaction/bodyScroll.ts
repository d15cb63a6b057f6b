import { Platform } from '#platform/Platform.ts';
import { ScreenHelper } from '#platform/ScreenHelper.ts';
import { DocumentUtil } from './DocumentUtil.ts';

const events = ['scroll', 'touchmove', 'wheel'] as const;

const { overflow, paddingRight } = DocumentUtil.getBody().style;
const previousStyles = Platform.is('web') ? { overFlow: overflow, paddingRight } : {};

const holdPage = (event: Event) => {
  const page = DocumentUtil.getDocument();
  if (page?.body === page?.scrollingElement) event.preventDefault();
};

const setValues = ({ overFlow = '', paddingRight: padding = '' }: { overFlow?: string; paddingRight?: string }): void => {
  if (!Platform.is('web')) return;
  Object.assign(DocumentUtil.getBody().style, { overflow: overFlow, paddingRight: padding });
  const page = DocumentUtil.getDocument();
  for (const name of events) {
    if (overFlow === 'hidden') page?.addEventListener(name, holdPage, { passive: false });
    else page?.removeEventListener(name, holdPage);
  }
};

/** Holds the page still behind a modal; a phone's screen has nothing to hold. */
export const bodyScroll = {
  events,
  previousStyles,
  setValues,
  disable: (): void => {
    const { width, clientWidth } = ScreenHelper.getDimensions();
    setValues({ overFlow: 'hidden', paddingRight: `${width - clientWidth}px` });
  },
  enable: (): void => setValues(previousStyles),
};
