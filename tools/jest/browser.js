// What jsdom lacks of a browser.
window.matchMedia ??= () => ({ matches: false, addListener() {}, removeListener() {} });
window.EventSource ??= class {
  close() {}
};
URL.revokeObjectURL ??= () => undefined;
Blob.prototype.text ??= function text() {
  return new Promise((resolve) => {
    const reader = new FileReader();
    reader.onload = () => resolve(String(reader.result));
    reader.readAsText(this, 'latin1');
  });
};

// jsdom keeps the time limit of a call that was cut off, and the process with it…
const { send } = XMLHttpRequest.prototype;
XMLHttpRequest.prototype.send = function (body) {
  this.addEventListener('error', () => {
    this.timeout = 0;
  });
  send.call(this, body);
};

// …and reports it.
const report = console.error;
console.error = (...what) => {
  if (what[0]?.type !== 'XMLHttpRequest') report(...what);
};

// jsdom has no database and no encryption; the browser tests run with the real ones.
jest.mock('../../src/platform/secureStore', () => {
  const texts = new Map();
  return {
    secureStore: {
      getItem: async (key) => texts.get(key) ?? null,
      setItem: async (key, text) => void texts.set(key, text),
      removeItem: async (key) => void texts.delete(key),
    },
  };
});
