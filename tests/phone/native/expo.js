// Runs in the phone's own JavaScript: what Expo's native side puts there. `phone` leads out of it.
class EventEmitter {
  listeners = new Map();
  addListener(name, listener) {
    // A new list each time, so an `emit` under way keeps to the listeners it started with.
    this.listeners.set(name, [...(this.listeners.get(name) ?? []), listener]);
    return { remove: () => this.removeListener(name, listener) };
  }
  removeListener(name, listener) {
    this.listeners.set(
      name,
      this.listeners.get(name).filter((one) => one !== listener),
    );
  }
  emit(name, ...args) {
    for (const listener of this.listeners.get(name) ?? []) listener(...args);
  }
}
class NativeModule extends EventEmitter {}
class SharedObject extends EventEmitter {
  release() {}
}
class SharedRef extends SharedObject {}

class NativeResponse extends SharedObject {
  get status() {
    return this.answer.status;
  }
  get statusText() {
    return '';
  }
  get url() {
    return this.answer.url;
  }
  get redirected() {
    return false;
  }
  get _rawHeaders() {
    return this.answer.headers;
  }
  async arrayBuffer() {
    return new Uint8Array(this.answer.content).buffer;
  }
  /**
   * Hands over the whole content at once, not piece by piece.
   */
  async startStreaming() {
    return new Uint8Array(this.answer.content);
  }
  async text() {
    return this.answer.content.toString();
  }
}
class NativeRequest extends SharedObject {
  constructor(response) {
    super();
    this.response = response;
  }
  start(url, init, body) {
    return new Promise((resolve, reject) => {
      const done = (answer) => {
        // Set before the promise resolves, as the response's getters read from `answer`.
        this.response.answer = answer;
        resolve(this.response);
      };
      // Failure comes from outside as a plain message. The Error is made here, so that it belongs
      // to the phone's own JavaScript and passes its `instanceof` checks.
      this.cancel = phone.request(url, init, body, done, (message) => reject(new Error(message)));
    });
  }
}

// This world has no encoder of its own. The bytes come from the one in Node.js and are copied into
// this world's Uint8Array.
globalThis.TextEncoder = class {
  encode(text = '') {
    return new Uint8Array(phone.encode(text));
  }
};
globalThis.expo = {
  EventEmitter,
  NativeModule,
  SharedObject,
  SharedRef,
  getViewConfig: () => ({ validAttributes: {}, directEventTypes: {} }),
  modules: { ExpoFetchModule: Object.assign(new NativeModule(), { NativeRequest, NativeResponse }) },
};
