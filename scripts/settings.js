// The build's settings: the keys of .env.example, as the environment has them.
const fs = require('node:fs');
const path = require('node:path');

const root = path.join(__dirname, '..');
const keys = [...fs.readFileSync(path.join(root, '.env.example'), 'utf8').matchAll(/^(\w+)=/gm)].map(([, key]) => key);
const IN_A_RELEASE = /^ENVIRONMENT$|_BASE_URL$|_ACCEPT_HEADER$|^(DXP_)?APIM_SUBSCRIPTION_KEY$/;

// Adds what .env says. Only what a developer starts asks for it: no test depends on that file.
exports.readEnvFile = () => {
  const file = path.join(root, '.env');
  if (fs.existsSync(file)) process.loadEnvFile(file);
};

exports.settings = () => {
  const isKept = (key) => !key.startsWith('MOCK_') || process.env.RN_DEBUG === 'true';
  return Object.fromEntries(keys.map((key) => [key, isKept(key) ? process.env[key] : undefined]));
};

exports.missingSettings = () => keys.filter((key) => IN_A_RELEASE.test(key) && !process.env[key]);

// Writes each `process.env.KEY` of these keys into the code as text.
exports.inlineSettings = ({ types: t }) => ({
  visitor: {
    MemberExpression(node) {
      const { property } = node.node;
      if (!t.isIdentifier(property) || !keys.includes(property.name) || !node.get('object').matchesPattern('process.env')) return;
      node.replaceWith(t.valueToNode(exports.settings()[property.name]));
    },
  },
});
