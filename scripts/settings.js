// The build's settings: the keys of .env.example, read from the environment and from .env.
const fs = require('node:fs');
const path = require('node:path');

const root = path.join(__dirname, '..');
const keys = [...fs.readFileSync(path.join(root, '.env.example'), 'utf8').matchAll(/^(\w+)=/gm)].map(([, key]) => key);
if (fs.existsSync(path.join(root, '.env'))) process.loadEnvFile(path.join(root, '.env'));

exports.settings = () => Object.fromEntries(keys.map((key) => [key, process.env[key]]));

// Writes each `process.env.KEY` of these keys into the code as text.
exports.inlineSettings = ({ types: t }) => ({
  visitor: {
    MemberExpression(node) {
      const { property } = node.node;
      if (!t.isIdentifier(property) || !keys.includes(property.name) || !node.get('object').matchesPattern('process.env')) return;
      node.replaceWith(t.valueToNode(process.env[property.name]));
    },
  },
});
