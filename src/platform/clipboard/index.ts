/*
 * Hands text to React Native's clipboard; being async, it turns a throw into a rejection.
 */
import { Clipboard } from 'react-native';
import type { CopyText } from './types';

export const copyText: CopyText = async (text) => Clipboard.setString(text);
