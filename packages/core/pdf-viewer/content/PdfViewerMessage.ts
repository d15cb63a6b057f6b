import * as v from 'valibot';

/** What the page with the document tells. */
export const PdfViewerContentEvents = {
  IDLE: 'IDLE',
  ON_ERROR: 'ON_ERROR',
  ON_LOAD: 'ON_LOAD',
  ON_ZOOM: 'ON_ZOOM',
  PAGE_CHANGE: 'PAGE_CHANGE',
  PAGE_NOT_FOUND: 'PAGE_NOT_FOUND',
  SCROLLING: 'SCROLLING',
  SCROLL_COMPLETE: 'SCROLL_COMPLETE',
  SCROLL_INCOMPLETE: 'SCROLL_INCOMPLETE',
  SCROLL_START: 'SCROLL_START',
} as const;
export type PdfViewerContentEvents = (typeof PdfViewerContentEvents)[keyof typeof PdfViewerContentEvents];

const place = v.object({
  pages: v.object({ current: v.number(), total: v.number() }),
  scroll: v.object({
    percentage: v.pipe(v.union([v.number(), v.string()]), v.transform(Number)),
    position: v.string(),
    total: v.number(),
    offset: v.optional(v.object({ percentage: v.string(), position: v.string() })),
  }),
});
/** Where the reader is; `offset` tells how far that is from where the page last lay still. */
export type PdfViewerPlace = v.InferOutput<typeof place>;

const { IDLE, ON_ERROR, ON_LOAD, ON_ZOOM, PAGE_CHANGE, PAGE_NOT_FOUND, SCROLLING, SCROLL_COMPLETE, SCROLL_INCOMPLETE, SCROLL_START } =
  PdfViewerContentEvents;
const message = v.variant('type', [
  v.object({ type: v.picklist([IDLE, ON_LOAD, PAGE_CHANGE, SCROLLING]), payload: place }),
  v.object({ type: v.literal(ON_ERROR), payload: v.string() }),
  v.object({ type: v.picklist([ON_ZOOM, PAGE_NOT_FOUND, SCROLL_COMPLETE, SCROLL_INCOMPLETE, SCROLL_START]) }),
]);
export type PdfViewerMessage = v.InferOutput<typeof message>;

export const parseMessage = (text: string): PdfViewerMessage | undefined => {
  const { success, output } = v.safeParse(v.pipe(v.string(), v.parseJson(), message), text);
  return success ? output : undefined;
};
