const v8 = require('node:v8');
const vm = require('node:vm');
const ReactNativeEnvironment = require('@react-native/jest-preset/jest/react-native-env');

v8.setFlagsFromString('--expose-gc');
const collectGarbage = vm.runInNewContext('gc');

/** In bytes. A process that holds more at its end takes longer to go than jest waits for it, and is reported. */
const MUCH_MEMORY = 500_000_000;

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
    if (process.memoryUsage().heapUsed > MUCH_MEMORY) collectGarbage();
  }
};
