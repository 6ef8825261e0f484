const send = globalThis.fetch;

/** What phones say begins so, and goes on in words for developers ("java.net.UnknownHostException: …"). */
const ON_PHONES = 'fetch failed';

/**
 * People read why a request failed. Each browser and each phone has words of its own for a broken connection ("Failed to
 * fetch", "Load failed"): here they are the same everywhere.
 */
globalThis.fetch = async (address, options) => {
  try {
    return await send(address, options);
  } catch (error) {
    const isBroken = error instanceof TypeError || String(error).includes(ON_PHONES);
    // A request that the app itself has ended stays one.
    throw isBroken && !options?.signal?.aborted
      ? new TypeError('Network request failed', { cause: error })
      : error;
  }
};

export {};
