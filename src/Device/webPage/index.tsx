import { useImperativeHandle, useRef } from 'react';
import { WebView } from 'react-native-webview';
import { links } from '../links';
import type { WebPageProps } from './types';

const readHost = (address: string) => /^https?:\/\/([^/?#]+)/i.exec(address)?.[1]?.toLowerCase();

export function WebPage({ ref, url, onLoadStart, onLoadEnd, onError }: WebPageProps) {
  const view = useRef<WebView>(null);
  useImperativeHandle(ref, () => ({ reload: () => view.current?.reload() }), []);
  return (
    <WebView
      ref={view}
      source={{ uri: url }}
      textZoom={100}
      originWhitelist={['http://*', 'https://*']}
      // Pages of other sites open outside the app, other schemes not at all.
      onShouldStartLoadWithRequest={({ url: address, isTopFrame }) => {
        const host = readHost(address);
        if (!isTopFrame || host === readHost(url)) return true;
        if (host) void links.openBrowser(address);
        return false;
      }}
      onLoadStart={() => onLoadStart?.()}
      onLoad={() => onLoadEnd?.()}
      onError={() => onError?.()}
      onHttpError={() => onError?.()}
      // iOS ends the process of a page when memory runs short, which leaves it white.
      onContentProcessDidTerminate={() => view.current?.reload()}
    />
  );
}
