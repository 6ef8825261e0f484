import { Dimensions } from 'react-native';
import { os } from '@/platform/os';

// In points. The window is measured once.
export const CARD_MARGINS = 16;
export const IMAGE_WIDTH = Dimensions.get('window').width - 2 * CARD_MARGINS;
export const ITEM_WIDTH = IMAGE_WIDTH * 0.85;

/** With its margins a card is as wide as the phone's screen, so that a carousel shows one at a time. */
export const CARD_WIDTH = Dimensions.get(os === 'web' ? 'window' : 'screen').width - 2 * CARD_MARGINS;
export const CARD_BOTTOM = 32;

/** Scroll height that forms keep free for the keyboard. */
export const AVG_KEYBOARD_HEIGHT = 120;
