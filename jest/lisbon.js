const NodeEnvironment = require('@react-native/jest-preset/jest/react-native-env.js');

/** For tests of days: clocks change in Lisbon. A test itself can't choose its time zone, as its `process.env` is a copy. */
module.exports = class extends NodeEnvironment {
  async setup() {
    process.env.TZ = 'Europe/Lisbon';
    await super.setup();
  }

  async teardown() {
    delete process.env.TZ;
    await super.teardown();
  }
};
