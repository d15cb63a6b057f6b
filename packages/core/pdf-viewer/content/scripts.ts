export { default as library } from 'pdfjs-dist/legacy/build/pdf.min.mjs';
export { default as worker } from 'pdfjs-dist/legacy/build/pdf.worker.min.mjs';
export { default as reader } from '../page/reader.page.js';
