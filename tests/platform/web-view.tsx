import { useImperativeHandle } from 'react';
import { View } from 'react-native';
import type { WebViewType } from '@/platform/web-view/types';

/** Tests find it by its name, read what it was given, and send it messages. */
export const WebView: WebViewType = ({ ref, ...props }) => {
  useImperativeHandle(ref, () => ({ goBack: () => false }));
  return <View testID="web-view" {...props} />;
};
