import type { Reply } from './reply';

/** Tells the app where its web view is: in a browser nobody else does. */
const REPORT = `<script>
  const params = { origin: location.origin, pathname: location.pathname };
  (window.ReactNativeWebView ?? parent).postMessage(JSON.stringify({ type: 'navigate', params }), '*');
</script>`;

/** A page of the marketplace's site, in the local server's plain words. */
export const sitePage = (title: string, html: string, status = 200): Reply => ({
  status,
  headers: { 'Content-Type': 'text/html' },
  body:
    `<!doctype html><meta name="viewport" content="width=device-width"><title>${title}</title>` +
    '<style>button { font: inherit; margin-top: 16px; padding: 12px 16px }</style>' +
    `<body style="font: 16px sans-serif; padding: 16px"><h1>${title}</h1><div>${html}</div>${REPORT}`,
});
