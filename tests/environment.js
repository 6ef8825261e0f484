const ReactNativeEnvironment = require('@react-native/jest-preset/jest/react-native-env');

/** Lets a test move the device: inside the sandbox a change of `process.env.TZ` has no effect. */
module.exports = class Environment extends ReactNativeEnvironment {
  zone = process.env.TZ;

  async setup() {
    await super.setup();
    this.global.setTimeZone = (zone) => {
      process.env.TZ = zone;
    };
  }

  async teardown() {
    if (this.zone === undefined) delete process.env.TZ;
    else process.env.TZ = this.zone;
    await super.teardown();
  }
};
