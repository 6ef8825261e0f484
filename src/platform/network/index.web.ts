import type { ConnectionType } from './types';

/** Browsers only tell whether there is a connection. */
export const connectionType: ConnectionType = async () => (navigator.onLine ? 'unknown' : 'none');
