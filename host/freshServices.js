// The services as they are written now: an edit loads them anew, with their first data.
const fs = require('node:fs');
const { registerHooks } = require('node:module');
const path = require('node:path');
const { pathToFileURL } = require('node:url');

const folder = path.join(__dirname, 'services');
const address = pathToFileURL(folder + path.sep).href;

// A file is loaded once for each address: all files of one edition share its mark.
registerHooks({
  resolve(specifier, context, next) {
    const found = next(specifier, context);
    const isOwn = found.url.startsWith(address) && context.parentURL?.startsWith(address);
    return isOwn ? { ...found, url: found.url + new URL(context.parentURL).search } : found;
  },
});

let edition = 0;
let loading;
fs.watch(folder, { recursive: true }, () => (loading = undefined));

exports.loadServices = async () => {
  loading ??= import(`${address}index.ts?${(edition += 1)}`);
  return (await loading).services;
};
