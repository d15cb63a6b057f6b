import { chunk } from 'es-toolkit';

const escape = (text: string) =>
  text
    .replaceAll(/[\\()]/g, String.raw`\$&`)
    .replaceAll('€', '\x80')
    .replaceAll('’', '\x92');

const LINE_LENGTH = 84;
const LINES_ON_PAGE = 38;

const wrap = (paragraph: string): string[] => {
  const lines = [''];
  for (const word of paragraph.split(' ')) {
    const line = lines.pop() ?? '';
    if (line && line.length + word.length >= LINE_LENGTH) lines.push(line, word);
    else lines.push(line ? `${line} ${word}` : word);
  }
  return [...lines, ''];
};

/** Its header comes last, as many generators write it. */
const toPage = (lines: readonly string[], header: string, object: number) => {
  const content = `BT 56 770 Td 18 TL\n${lines.join('\n')}\nET\nBT 56 806 Td /F1 8 Tf (${header}) Tj ET`;
  return [
    `<< /Type /Page /Parent 2 0 R /MediaBox [0 0 595 842] /Contents ${object + 1} 0 R /Resources << /Font << /F1 3 0 R >> >> >>`,
    `<< /Length ${content.length} >>\nstream\n${content}\nendstream`,
  ];
};

/** Sets paragraphs on pages, the first of them as the title. The answer is a PDF in base64. */
export const createPdf = ([title = '', ...paragraphs]: readonly string[]): string => {
  const text = paragraphs.flatMap(wrap).map((line) => `/F1 11 Tf (${escape(line)}) Tj T*`);
  const pages = chunk([`/F1 18 Tf (${escape(title)}) Tj T* T*`, ...text], LINES_ON_PAGE);
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    `<< /Type /Pages /Kids [${pages.map((_, page) => `${page * 2 + 4} 0 R`).join(' ')}] /Count ${pages.length} >>`,
    '<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica /Encoding /WinAnsiEncoding >>',
    ...pages.flatMap((lines, page) => toPage(lines, `${escape(title)}  ${page + 1}/${pages.length}`, page * 2 + 4)),
  ];
  let file = '%PDF-1.4\n';
  const places = objects.map((object, index) => {
    const place = file.length;
    file += `${index + 1} 0 obj\n${object}\nendobj\n`;
    return `${String(place).padStart(10, '0')} 00000 n \n`;
  });
  const size = objects.length + 1;
  const table = `xref\n0 ${size}\n0000000000 65535 f \n${places.join('')}`;
  return btoa(`${file}${table}trailer\n<< /Size ${size} /Root 1 0 R >>\nstartxref\n${file.length}\n%%EOF`);
};
