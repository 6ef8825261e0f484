/**
 * Checks that broken connections read the same everywhere, while a request whose signal has been
 * aborted keeps its own error.
 */
const ended = AbortSignal.abort();

test.each<[string, Error, RequestInit | undefined, string]>([
  ['a browser', new TypeError('Failed to fetch'), undefined, 'Network request failed'],
  ['a phone', new Error('fetch failed: java.net.UnknownHostException'), {}, 'Network request failed'],
  ['a browser', new DOMException('Aborted', 'AbortError'), { signal: ended }, 'Aborted'],
  ['a phone', new Error('fetch failed: Aborted'), { signal: ended }, 'fetch failed: Aborted'],
])('%s, %s, with %j, reads %s', async (_, failure, options, text) => {
  // The module wraps whatever `fetch` it finds as it loads, so each row forgets the loaded one and
  // sets its mock before requiring it.
  jest.resetModules();
  globalThis.fetch = jest.fn().mockRejectedValue(failure);
  require('./connectionErrors');
  await expect(fetch('/', options)).rejects.toThrow(text);
});
