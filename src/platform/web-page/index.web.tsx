import { useEffect, useEffectEvent, useRef } from 'react';

import type { WebPageProps } from './types';

export const SEND_TO_APP = '((text) => parent.postMessage(text, parent.origin))';

export function WebPage({ html, title, onMessage }: WebPageProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const hear = useEffectEvent(({ source, data }: MessageEvent) => {
    if (source === frame.current?.contentWindow && typeof data === 'string') onMessage(data);
  });
  useEffect(() => {
    const listener = (event: MessageEvent) => hear(event);
    window.addEventListener('message', listener);
    return () => window.removeEventListener('message', listener);
  }, []);
  return <iframe ref={frame} srcDoc={html} style={FILL} title={title} />;
}

// With another scheme than the page inside, the frame would get a background.
const FILL = { width: '100%', height: '100%', border: 0, colorScheme: 'light' };
