import type { PdfViewerTheme } from '@vantor/business-kit';

export type PageLook = Record<keyof PdfViewerTheme['content']['base'], string>;
type PageOptions = {
  /** What the document is called. */
  name?: string;
  /** Of a document that doesn't tell its own. */
  language?: string;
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
canvas { display: block; width: 100%; background: #fff }
main > div > div { position: relative }
canvas + div { position: absolute; inset: 0; width: 100% !important; height: 100% !important; overflow: clip; line-height: 1 }
canvas + div span { position: absolute; color: transparent; white-space: pre; -webkit-user-select: none; transform-origin: 0 0;
  font-size: calc(var(--font-height) * var(--total-scale-factor)); transform: rotate(var(--rotate, 0deg)) scaleX(var(--scale-x, 1)) }`;

const escape = (text: string) => text.replaceAll('&', '&amp;').replaceAll('<', '&lt;').replaceAll('"', '&quot;');

const data = (id: string, text: string) => `<script type="text/plain" id="${id}">${text}</script>`;

/** The web page that draws a document. Without a "<" nothing in that can end the element that holds it. */
export const createPage = ({
  name = '',
  language = '',
  document,
  scripts,
  look,
  renderScale,
  viewport,
}: PageOptions): string => `<!doctype html>
<html lang="${escape(language)}">
<title>${escape(name)}</title>
<meta name="viewport" content="${viewport}">
<meta http-equiv="Content-Security-Policy" content="${POLICY}">
<style>${styleOf(look)}</style>
<body data-render-scale="${renderScale}"><main></main>
${data('library', scripts.library)}
${data('worker', scripts.worker)}
${data('document', document.replaceAll('<', ''))}
<script>${scripts.reader}</script>`;
