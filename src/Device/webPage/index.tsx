import { useImperativeHandle, useRef } from 'react';
import { WebView } from 'react-native-webview';
import { links } from '../links';
import { judge } from './judge';
import type { WebPageProps } from './types';

export function WebPage({ ref, url, onLoadStart, onLoadEnd, onError }: WebPageProps) {
  const view = useRef<WebView>(null);
  useImperativeHandle(ref, () => ({ reload: () => view.current?.reload() }), []);
  return (
    <WebView
      ref={view}
      source={{ uri: url }}
      textZoom={100}
      // What is not on this list the library hands to the system, without asking the guard.
      originWhitelist={['*']}
      // Android asks for whole pages alone, and does not say so.
      onShouldStartLoadWithRequest={({ url: address, isTopFrame }) => {
        const place = judge(address, url, isTopFrame === false);
        if (place === 'browser') void links.openBrowser(address);
        return place === 'inside';
      }}
      // Without it Android hands the address of a new window to the system.
      onOpenWindow={({ nativeEvent }) => void links.openBrowser(nativeEvent.targetUrl)}
      onLoadStart={() => onLoadStart?.()}
      onLoad={() => onLoadEnd?.()}
      onError={() => onError?.()}
      onHttpError={() => onError?.()}
      // iOS ends the process of a page when memory runs short, which leaves it white.
      onContentProcessDidTerminate={() => view.current?.reload()}
    />
  );
}
