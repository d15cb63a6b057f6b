const DRAWING = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 8 8"><path fill="#8ecae6" d="M0 0h8v8H0z"/>
<circle cx="5.5" cy="2.5" r="1.2" fill="#ffb703"/><path fill="#219ebc" d="M0 5q2-1 4 0t4 0v3H0z"/></svg>`;

/** A picture's address. */
export const picture = `data:image/svg+xml,${encodeURIComponent(DRAWING)}`;
