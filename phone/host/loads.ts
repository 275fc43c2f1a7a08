import type { Node, OS, Props } from './nodes.ts';
import type { Any } from './realm.ts';
import type { Time } from './time.ts';

type Source = { uri: string; width?: number; height?: number };
type Send = (node: Node, type: string, payload: object) => void;

/** Pictures and web pages: asked for at their address, so that the scripts hear how it went. Pages don't run. */
export function makeLoads(os: OS, send: Send, time: Time) {
  const inMemory = new Set<string>();
  const asked: ((may: boolean) => void)[] = [];
  /** The scripts have decided whether a page may load. */
  const decide = (may: boolean, lock: number) => asked[lock]?.(may);

  async function statusOf(uri: string | undefined) {
    if (!uri?.startsWith('http')) return 200;
    const answer = await time.outside(fetch(uri)).catch(() => undefined);
    await answer?.body?.cancel();
    return answer?.status ?? -1;
  }

  async function picture(node: Node, { uri, width = 1, height = 1 }: Source) {
    send(node, 'topLoadStart', {});
    const status = await statusOf(uri);
    if (status === 200) {
      inMemory.add(uri);
      send(node, 'topLoad', { source: { uri, width, height } });
    } else send(node, 'topError', { error: `${uri}: ${status}` });
    send(node, 'topLoadEnd', {});
  }
  /** A picture within a drawing keeps its failure to itself, and on Android also that it was in memory: see ImageView.java. */
  async function drawnPicture(node: Node, { uri, width = 1, height = 1 }: Source) {
    if ((os === 'android' && inMemory.has(uri)) || (await statusOf(uri)) !== 200) return;
    inMemory.add(uri);
    send(node, 'topLoad', { source: { uri, width, height } });
  }

  async function page(node: Node, { uri, baseUrl = 'about:blank' }: { uri?: string; baseUrl?: string }) {
    const url = uri ?? (baseUrl.startsWith('/') ? `file://${baseUrl}` : baseUrl);
    const event = { url, title: '', loading: false, canGoBack: false, canGoForward: false, lockIdentifier: 0 };
    const tell = (type: string, more = {}) => send(node, type, { ...event, ...more });
    // An iPhone asks about the first page, too.
    if (os === 'ios') {
      const answer = new Promise<boolean>((done) => asked.push(done));
      tell('topShouldStartLoadWithRequest', { isTopFrame: true, lockIdentifier: asked.length - 1 });
      node.family.isRefused = !(await answer);
      if (node.family.isRefused) return;
      tell('topLoadingStart', { loading: true });
    }
    const status = await statusOf(uri);
    if (status >= 400) tell('topHttpError', { statusCode: status, description: '' });
    // Android tells of an address once the answer is there, also when there is none.
    if (os === 'android' && status !== -1) tell('topLoadingStart', { loading: true });
    if (os === 'android' || status !== -1) tell('topLoadingFinish');
    if (status !== -1) return;
    tell('topLoadingError', { code: -6, description: 'net::ERR_CONNECTION_REFUSED', domain: '' });
    if (os === 'android') tell('topLoadingStart');
  }

  const SOURCES: Record<string, (props: Props) => [Any, (node: Node, from: Any) => Promise<void>]> = {
    RNCWebView: ({ newSource }) => [newSource, page],
    RCTImageView: ({ source, src }) => [(source ?? src)?.[0], picture],
    RNSVGImage: ({ src }) => [src, drawnPicture],
  };
  function load(node: Node) {
    const { family, props } = node;
    const [from, ask] = SOURCES[family.name]?.(props) ?? [];
    const text = from && JSON.stringify(from);
    if (!ask || !text || family.loaded === text) return;
    family.loaded = text;
    void ask(node, from);
  }
  return { load, decide };
}
