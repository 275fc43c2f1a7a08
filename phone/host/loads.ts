import type { Node } from './nodes.ts';
import type { Time } from './time.ts';

type Send = (node: Node, type: string, payload: object) => void;

/** Pictures and web pages: asked for at their address, so that the scripts hear how it went. Pages don't run. */
export function makeLoads(send: Send, time: Time) {
  async function statusOf(uri: string | undefined) {
    if (!uri?.startsWith('http')) return 200;
    const answer = await time.outside(fetch(uri)).catch(() => undefined);
    await answer?.body?.cancel();
    return answer?.status ?? -1;
  }

  async function picture(node: Node, { uri, width = 1, height = 1 }: { uri: string; width?: number; height?: number }) {
    send(node, 'topLoadStart', {});
    const status = await statusOf(uri);
    if (status === 200) send(node, 'topLoad', { source: { uri, width, height } });
    else send(node, 'topError', { error: `${uri}: ${status}` });
    send(node, 'topLoadEnd', {});
  }

  async function page(node: Node, { uri = 'about:blank' }) {
    const event = { url: uri, title: '', loading: false, canGoBack: false, canGoForward: false, lockIdentifier: 0 };
    send(node, 'topLoadingStart', { ...event, loading: true, navigationType: 'other' });
    const status = await statusOf(uri);
    if (status === -1) {
      const failure = { code: -6, description: 'net::ERR_CONNECTION_REFUSED', domain: '' };
      return send(node, 'topLoadingError', { ...event, ...failure });
    }
    if (status >= 400) send(node, 'topHttpError', { ...event, statusCode: status, description: '' });
    send(node, 'topLoadingFinish', event);
  }

  return (node: Node) => {
    const { family, props } = node;
    const isPage = family.name === 'RNCWebView';
    const from = isPage ? props.newSource : family.name === 'RCTImageView' && (props.source ?? props.src)?.[0];
    const text = from && JSON.stringify(from);
    if (!text || family.loaded === text) return;
    family.loaded = text;
    void (isPage ? page(node, from) : picture(node, from));
  };
}
