/** The routes of a record of pages. */
export const routesOf = <Route extends string>(pages: Readonly<Record<Route, unknown>>) => Object.keys(pages) as Route[];
