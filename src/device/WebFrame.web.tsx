/*
 * Shows a page in an iframe once a fetch of its address has succeeded, and trades messages with
 * it. `load`, made of the round and the address, ties the steps together: a new one starts a new
 * trial, hides the frame until `ready` carries the same `load`, and as the key makes a fresh
 * iframe. The origin where the trial ended decides whom messages go to and who is heard.
 */
import { type CSSProperties, useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import type { WebFrameProps } from './WebFrame.types';

const FILL: CSSProperties = { border: 0, flex: 1, width: '100%', minHeight: 0 };
const UNREACHABLE = -1;

/** An iframe says "loaded" of an error page too, so the address is tried first. Gives where it leads, or what is wrong. */
async function tryAddress(uri: string, signal: AbortSignal): Promise<{ url: string } | { code: number }> {
  // Without an address the iframe stays blank and has this page's origin.
  if (!uri) return { url: location.href };
  try {
    const { ok, status, url } = await fetch(uri, { credentials: 'omit', signal });
    return ok ? { url } : { code: status };
  } catch {
    // An aborted fetch ends here too; the caller tells it apart by its signal.
    return { code: UNREACHABLE };
  }
}

/** A page posts by `(window.ReactNativeWebView ?? window.parent).postMessage(text, '*')`. */
export function WebFrame(props: WebFrameProps) {
  const { uri, title, style, ref } = props;
  const frame = useRef<HTMLIFrameElement>(null);
  const [round, setRound] = useState(0);
  const [ready, setReady] = useState({ load: '', origin: '' });
  const load = `${round} ${uri}`;
  const { origin } = ready;

  // The browser delivers this only while the frame's page is of that origin.
  const post = (data: unknown) => frame.current?.contentWindow?.postMessage(data, origin);
  // Another origin's page has to run the script itself.
  const run = (script: string) => post({ run: script });
  useImperativeHandle(ref, () => ({ reload: () => setRound(round + 1), run, post }));

  const started = useEffectEvent(() => props.onLoadStart?.());
  const ended = useEffectEvent((end: { code?: number }) => props.onLoadEnd?.(end));
  const heard = useEffectEvent((event: MessageEvent) => {
    // Both tests are needed: other windows may post here, and a link may lead the same frame to
    // another origin.
    const own = event.source === frame.current?.contentWindow && event.origin === origin;
    if (own && typeof event.data === 'string') props.onMessage?.(event.data);
  });

  useEffect(() => {
    const hear = (event: MessageEvent) => heard(event);
    window.addEventListener('message', hear);
    return () => window.removeEventListener('message', hear);
  }, []);

  useEffect(() => {
    const trial = new AbortController();
    started();
    tryAddress(uri, trial.signal).then((found) => {
      // A late answer for an earlier address or round must not replace the current one.
      if (trial.signal.aborted) return;
      if ('url' in found) setReady({ load, origin: new URL(found.url).origin });
      else ended(found);
    });
    return () => trial.abort();
  }, [uri, load]);

  // Right after a change `ready` still belongs to the load before, so the old origin is never used
  // with the new page.
  if (ready.load !== load) return null;
  return (
    <iframe
      key={load}
      ref={frame}
      src={uri || undefined}
      title={title}
      allow="fullscreen"
      style={{ ...FILL, ...(StyleSheet.flatten(style) as CSSProperties) }}
      onLoad={() => {
        if (props.script) run(props.script);
        props.onLoadEnd?.({});
      }}
    />
  );
}
