import type { PdfViewerTheme } from '@vantor/business-kit';

export type PageLook = Record<keyof PdfViewerTheme['content']['base'], string>;
type PageOptions = {
  /** In base64. */
  document: string;
  scripts: Record<'library' | 'worker' | 'reader', string>;
  look: PageLook;
  renderScale: number;
  viewport: string;
};

// Nothing comes from outside, nothing leads there.
const POLICY =
  "default-src 'none'; script-src 'unsafe-inline' blob:; worker-src blob:; style-src 'unsafe-inline'; img-src blob: data:; font-src blob: data:";

const styleOf = ({ backgroundColor, padding, spacing }: PageLook) => `
* { box-sizing: border-box; margin: 0 }
body { background: ${backgroundColor}; overflow-x: auto }
main > div { max-width: 920px; margin: 0 auto; padding: ${padding} }
main > div:not(:last-child) { padding-bottom: ${spacing} }
main > div:not(:first-child) { padding-top: 0 }
canvas { display: block; width: 100%; background: #fff }`;

const data = (id: string, text: string) => `<script type="text/plain" id="${id}">${text}</script>`;

/** The web page that draws a document. Without a "<" nothing in that can end the element that holds it. */
export const createPage = ({ document, scripts, look, renderScale, viewport }: PageOptions): string => `<!doctype html>
<meta name="viewport" content="${viewport}">
<meta http-equiv="Content-Security-Policy" content="${POLICY}">
<style>${styleOf(look)}</style>
<body data-render-scale="${renderScale}"><main></main>
${data('library', scripts.library)}
${data('worker', scripts.worker)}
${data('document', document.replaceAll('<', ''))}
<script>${scripts.reader}</script>`;
