test('a broken connection is told in the same words in each browser; a request that was given up stays one', async () => {
  const givenUp = new DOMException('Aborted', 'AbortError');
  globalThis.fetch = jest
    .fn()
    .mockRejectedValueOnce(new TypeError('Failed to fetch'))
    .mockRejectedValueOnce(givenUp);
  require('./connectionErrors');
  await expect(fetch('/')).rejects.toThrow('Network request failed');
  await expect(fetch('/')).rejects.toBe(givenUp);
});
