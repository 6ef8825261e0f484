import { UIManager } from 'react-native';

// A view is measured while the browser tells of its new size, which costs nothing. React Native does it a moment later,
// when the page may have changed again and is laid out for that alone, row by row of a list.
let isLaidOut = false;
const Observer = window.ResizeObserver;
window.ResizeObserver = class extends Observer {
  constructor(tell: ResizeObserverCallback) {
    super((...news) => {
      isLaidOut = true;
      tell(...news);
      isLaidOut = false;
    });
  }
};

const measure = UIManager.measure.bind(UIManager);
UIManager.measure = (view, callback) => {
  const element = view as unknown as HTMLElement;
  const parent = element.parentElement;
  if (!isLaidOut || !parent || element.offsetParent !== parent) return measure(view, callback);
  const { offsetWidth, offsetHeight } = element;
  const x = element.offsetLeft + parent.clientLeft - parent.scrollLeft;
  const y = element.offsetTop + parent.clientTop - parent.scrollTop;
  const { left, top } = element.getBoundingClientRect();
  setTimeout(() => element.isConnected && callback(x, y, offsetWidth, offsetHeight, left, top));
};
