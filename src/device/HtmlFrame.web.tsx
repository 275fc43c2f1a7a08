/*
 * Shows the HTML in an iframe that runs no scripts but shares the origin, so this side can measure
 * its document and catch its clicks. Each load raises `loads`, which makes the effect attach to
 * the document that has just come.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { htmlPage, leadsTo } from './htmlPage';
import type { HtmlFrameProps } from './WebFrame.types';

/** A piece of HTML as tall as its content. */
export function HtmlFrame({ html, css = '', title, onLink }: HtmlFrameProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const [height, setHeight] = useState(0);
  const [loads, setLoads] = useState(0);
  const follow = useEffectEvent((event: MouseEvent) => {
    const link = (event.target as Element).closest('a');
    // Links within the page, such as `#top`, are left to the browser.
    if (!link || link.getAttribute('href')?.startsWith('#')) return;
    event.preventDefault();
    if (leadsTo(link.href, '') === 'outside') onLink(link.href);
  });

  useEffect(() => {
    const page = frame.current?.contentDocument;
    if (!page || loads === 0) return;
    // At least 1, even for a page without content.
    const measure = () => setHeight(page.documentElement.offsetHeight || 1);
    const observer = new ResizeObserver(measure);
    observer.observe(page.documentElement);
    page.addEventListener('click', (event) => follow(event));
    return () => observer.disconnect();
  }, [loads]);

  return (
    <iframe
      ref={frame}
      title={title}
      sandbox="allow-same-origin"
      srcDoc={htmlPage(html, css)}
      style={{ border: 0, width: '100%', height }}
      onLoad={() => setLoads(loads + 1)}
    />
  );
}
