import { useState } from 'react';

/**
 * A phone short of memory ends the web pages of apps in the background: what stays is a white view that hears nothing.
 * Gives a key, under which the page loads anew, and the view's props.
 */
export function useEndedPage(onEnd?: () => void) {
  const [key, setKey] = useState(0);
  const beginAnew = () => {
    setKey((before) => before + 1);
    onEnd?.();
  };
  return [key, { onContentProcessDidTerminate: beginAnew, onRenderProcessGone: beginAnew }] as const;
}
