/** Hides what the site shows around its pages, since the app has a header of its own. */
const BASE_STYLES = `
  header.navigation-layout { display: none }
  .container.calendar { margin-top: 0 }
  .titled-layout__title { display: none }
  footer > .section > .row > div:last-child { display: none }
  .rc-switch-inner { display: flex; align-items: center; height: 100% }
  .common-layout.common-layout_full-height.account-layout { margin-top: 0 }
  #fenn-app .view-header {
    position: sticky;
    top: -1px;
    border-top: 1px solid #cbcbcb;
    border-collapse: collapse;
    z-index: 14;
  }
  .deceit.cling { height: 0 }
`;

const WEB_HEADER_STYLES = `
  header.navigation-layout { display: flex }
  .navigation-guest__left .back-icon { display: none }
`;

/** The page's own styles may arrive later, so the element moves to the end once more when all is loaded. */
export const styleScript = (showWebHeader = false) => `
  (() => {
    const style = document.createElement('style');
    style.type = 'text/css';
    style.textContent = ${JSON.stringify(BASE_STYLES + (showWebHeader ? WEB_HEADER_STYLES : ''))};
    const add = () => (document.head || document.documentElement).appendChild(style);
    add();
    window.addEventListener('load', add);
  })();
  true;
`;

/** Tells the app where the page is, now and after each move within it. */
export const REPORT_SCRIPT = `
  (() => {
    const dispatch = (type, params) =>
      window.ReactNativeWebView.postMessage(JSON.stringify({ type, params }));
    const report = () => dispatch('navigate', { origin: location.origin, pathname: location.pathname });
    const push = history.pushState;
    history.pushState = function (...state) {
      push.apply(this, state);
      report();
    };
    window.addEventListener('popstate', report);
    report();
  })();
  true;
`;
