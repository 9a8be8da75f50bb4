import { useImperativeHandle, useRef } from 'react';
import { WebView } from 'react-native-webview';
import type { WebPageProps } from './types';

export function WebPage({ ref, url, onLoadStart, onLoadEnd, onError }: WebPageProps) {
  const view = useRef<WebView>(null);
  useImperativeHandle(ref, () => ({ reload: () => view.current?.reload() }), []);
  return (
    <WebView
      ref={view}
      source={{ uri: url }}
      textZoom={100}
      onLoadStart={() => onLoadStart?.()}
      onLoad={() => onLoadEnd?.()}
      onError={() => onError?.()}
      onHttpError={() => onError?.()}
      // iOS ends the process of a page when memory runs short, which leaves it white.
      onContentProcessDidTerminate={() => view.current?.reload()}
    />
  );
}
