/** The parts of a page's address; nothing for what is no page of the web. */
export const parseWebAddress = (address: string): URL | undefined => {
  try {
    const url = new URL(address);
    return ['http:', 'https:'].includes(url.protocol) ? url : undefined;
  } catch {
    return undefined;
  }
};
