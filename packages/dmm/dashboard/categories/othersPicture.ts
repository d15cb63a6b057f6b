/** Three dots, for what a chart gathers. */
export const othersPicture =
  'data:image/svg+xml;base64,PHN2ZyB4bWxucz0iaHR0cDovL3d3dy53My5vcmcvMjAwMC9zdmciIHZpZXdCb3g9IjAgMCAzMiAzMiI+PGNpcmNsZSBjeD0iNyIgY3k9IjE2IiByPSIzIi8+PGNpcmNsZSBjeD0iMTYiIGN5PSIxNiIgcj0iMyIvPjxjaXJjbGUgY3g9IjI1IiBjeT0iMTYiIHI9IjMiLz48L3N2Zz4=';
