import { supportChat } from '../../../config/services.json';

/** Loads the help desk's chat, opens it at once, and tells the app when it has opened and when it is closed. */
export const CHAT_PAGE = `<!DOCTYPE html>
<html lang="en">
  <head>
    <meta charset="UTF-8" />
    <meta name="viewport" content="width=device-width, initial-scale=1.0" />
    <style>
      body { padding: 20px; font-family: system-ui, sans-serif }
    </style>
  </head>
  <body>
    <script>
      // Keeps the calls until the chat's own script is there, which takes them over.
      window.Beacon = (method, options, data) => Beacon.readyQueue.push({ method, options, data });
      Beacon.readyQueue = [];
      window.addEventListener('load', () => {
        const script = document.createElement('script');
        script.async = true;
        script.src = ${JSON.stringify(supportChat.script)};
        document.head.appendChild(script);
      });
      const tell = (text) => window.ReactNativeWebView.postMessage(text);
      Beacon('init', ${JSON.stringify(supportChat.account)});
      Beacon('on', 'open', () => tell('stopLoading'));
      Beacon('on', 'close', () => tell('closeWebView'));
      Beacon('open');
    </script>
  </body>
</html>`;
