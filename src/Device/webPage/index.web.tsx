import { useEffect, useImperativeHandle, useRef, useState } from 'react';
import type { WebPageProps } from './types';

/** A frame tells of no errors, so the address is asked for first. */
async function answers(url: string, signal: AbortSignal) {
  try {
    return (await fetch(url, { method: 'HEAD', signal })).ok;
  } catch {
    return false;
  }
}

function Attempt({ url, ...events }: Omit<WebPageProps, 'ref'>) {
  const latest = useRef(events);
  const [isThere, setIsThere] = useState(false);
  useEffect(() => {
    latest.current = events;
  });
  useEffect(() => {
    const request = new AbortController();
    latest.current.onLoadStart?.();
    void answers(url, request.signal).then((found) => {
      if (request.signal.aborted) return;
      if (found) setIsThere(true);
      else latest.current.onError?.();
    });
    return () => request.abort();
  }, [url]);
  if (!isThere) return null;
  return (
    <iframe
      title={url}
      src={url}
      onLoad={() => latest.current.onLoadEnd?.()}
      // As a phone's view of a page: one that follows the system's colours would else stand on the app's own.
      style={{ border: 0, width: '100%', height: '100%', backgroundColor: 'white' }}
    />
  );
}

export function WebPage({ ref, ...props }: WebPageProps) {
  const [count, setCount] = useState(0);
  useImperativeHandle(ref, () => ({ reload: () => setCount((before) => before + 1) }), []);
  return <Attempt key={`${count} ${props.url}`} {...props} />;
}
