/** The build writes each setting into the code in place of `process.env.NAME`. */
declare const process: { readonly env: Readonly<Record<string, string | undefined>> };
