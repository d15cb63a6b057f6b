const path = require('node:path');
const { loadConfig } = require('metro');

const root = path.join(__dirname, '..');

// Metro's own warning keeps the last option out of the file: nothing of a build lies outside of the project.
exports.loadMetroConfig = async (options) => ({
  ...(await loadConfig({ cwd: root, ...options })),
  fileMapCacheDirectory: path.join(root, '.cache/metro-files'),
});
