import { UIManager } from 'react-native';
import { Palette } from '@/palette';

/**
 * In a window that is wider than a phone, the app stands in a column in its middle. The `transform` makes the column the
 * window of what would else take the browser's: sheets, modals and maps.
 */
const WIDTH = 430;

const style = document.createElement('style');
style.textContent = `
  @media (min-width: ${WIDTH + 1}px) {
    html { overflow: hidden; background: ${Palette.fogGray} }
    body { width: ${WIDTH}px; margin: 0 auto; transform: translate(0) }
  }
`;
document.head.append(style);

// React Native reads the window's width from here. Zooming in makes it smaller by that scale.
const viewport = window.visualViewport;
const windowWidth = Object.getOwnPropertyDescriptor(VisualViewport.prototype, 'width');
if (viewport) {
  Object.defineProperty(viewport, 'width', {
    get: () => Math.min(windowWidth?.get?.call(viewport), WIDTH / viewport.scale),
  });
}

const measure = UIManager.measureInWindow.bind(UIManager);
UIManager.measureInWindow = (node, callback) =>
  measure(node, (left, ...rest) => callback(left - document.body.getBoundingClientRect().left, ...rest));
