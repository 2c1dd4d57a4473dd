import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { openUrl } from '../links';
import type { WebPage as Type } from './types';

/**
 * A browser hides what happens in a foreign page. One that wants its links to be judged posts their
 * addresses in place of following them; all others follow theirs inside.
 */
export const WebPage: Type = ({ uri, onLoaded, opensOutside }) => {
  const frame = useRef<HTMLIFrameElement>(null);
  const [address, setAddress] = useState(uri);

  const follow = useEffectEvent((link: string) => {
    if (opensOutside(link)) void openUrl({ page: link });
    else if (/^https?:/i.test(link)) setAddress(link);
  });
  useEffect(() => {
    const hear = ({ source, data }: MessageEvent<unknown>) => {
      if (source === frame.current?.contentWindow && typeof data === 'string') follow(data);
    };
    window.addEventListener('message', hear);
    return () => window.removeEventListener('message', hear);
  }, []);

  return (
    <iframe
      ref={frame}
      src={address}
      title={address}
      // It must not lead the app's own page away.
      sandbox="allow-scripts allow-same-origin allow-forms allow-popups"
      referrerPolicy="no-referrer"
      onLoad={onLoaded}
      style={{ position: 'absolute', width: '100%', height: '100%', border: 'none' }}
    />
  );
};
