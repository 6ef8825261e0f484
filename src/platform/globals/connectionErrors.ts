const send = globalThis.fetch;

/**
 * People read why a request failed. Each browser has words of its own for a broken connection ("Failed to fetch", "Load
 * failed"): here they are those of the phones.
 */
globalThis.fetch = async (...request) => {
  try {
    return await send(...request);
  } catch (error) {
    throw error instanceof TypeError ? new TypeError('Network request failed', { cause: error }) : error;
  }
};

export {};
