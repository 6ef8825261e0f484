import { Dimensions } from 'react-native';

// In points. The window is measured once.
export const CARD_MARGINS = 16;
export const IMAGE_WIDTH = Dimensions.get('window').width - 2 * CARD_MARGINS;
export const ITEM_WIDTH = IMAGE_WIDTH * 0.85;

/** Scroll height that forms keep free for the keyboard. */
export const AVG_KEYBOARD_HEIGHT = 120;
