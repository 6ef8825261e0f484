import './connectionErrors';

// The web-socket client of live updates listens to the browser's window, which phones lack.
const target = globalThis as { addEventListener?: unknown; removeEventListener?: unknown };
target.addEventListener ??= () => undefined;
target.removeEventListener ??= () => undefined;
