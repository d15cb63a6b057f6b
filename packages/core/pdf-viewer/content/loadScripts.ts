/** Two megabytes of text: loaded when the first document is to be drawn. */
export const loadScripts = () => import('./scripts.ts');
