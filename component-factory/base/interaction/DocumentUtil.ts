type PageBody = { style: { overflow: string; paddingRight: string } };

const page = typeof document === 'undefined' ? undefined : document;

/** The page that the module stands in; a phone has none. */
export const DocumentUtil = {
  getDocument: (): Document | undefined => page,
  getBody: (): PageBody => page?.body ?? { style: { overflow: '', paddingRight: '' } },
};
