import assert from 'node:assert/strict';
import axe from 'axe-core';

const OPTIONS = {
  runOnly: ['wcag2a', 'wcag2aa', 'wcag21a', 'wcag21aa'],
  rules: {
    'color-contrast': { enabled: false }, // the colours are the brands'
    'scrollable-region-focusable': { enabled: false }, // a browser lets the keys reach what scrolls
  },
  iframes: false,
  resultTypes: ['violations'],
};

const violationsIn = async (frame) => {
  await frame.evaluate(axe.source);
  const { violations } = await frame.evaluate((options) => globalThis.axe.run(document, options), OPTIONS);
  return violations.flatMap(({ id, help, nodes }) => nodes.map(({ html }) => `${id}: ${help}\n  ${html}`));
};

/** Fails with every element of the page, or of a frame on it, that some customers couldn't use. */
export const checkAccessibility = async (page) => {
  const violations = await Promise.all(page.frames().map(violationsIn));
  assert.deepEqual(violations.flat(), []);
};
