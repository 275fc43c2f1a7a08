import type { Node, OS, Props } from './nodes.ts';
import type { Any } from './realm.ts';
import type { Time } from './time.ts';

type Source = { uri: string; width?: number; height?: number };
type Page = { uri?: string; baseUrl?: string; headers?: { name: string; value: string }[] };
type Parts = {
  os: OS;
  send: (node: Node, type: string, payload: object) => void;
  time: Time;
  end: (message: string) => void;
};

/** Pictures and web pages: asked for at their address, so that the scripts hear how it went. Pages don't run. */
export function makeLoads({ os, send, time, end }: Parts) {
  const inMemory = new Set<string>();
  const asked: ((may: boolean) => void)[] = [];
  /** The scripts have decided whether a page may load. */
  const decide = (may: boolean, lock: number) => asked[lock - 1]?.(may);

  async function visit(uri = '', headers: Record<string, string> = {}) {
    if (!uri.startsWith('http')) return { status: 200, url: uri };
    const answer = await time.outside(fetch(uri, { headers })).catch(() => undefined);
    await answer?.body?.cancel();
    return { status: answer?.status ?? -1, url: answer?.redirected ? answer.url : uri };
  }
  const statusOf = async (uri: string) => (await visit(uri)).status;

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

  const tell = (node: Node, url: string, type: string, more = {}) =>
    send(node, type, {
      url,
      title: '',
      loading: false,
      canGoBack: false,
      canGoForward: false,
      lockIdentifier: 0,
      ...more,
    });
  /** Whether the scripts let the page go to this address. */
  function mayGo(node: Node, url: string) {
    const answer = new Promise<boolean>((done) => asked.push(done));
    tell(node, url, 'topShouldStartLoadWithRequest', { isTopFrame: true, lockIdentifier: asked.length });
    return answer;
  }
  async function go(node: Node, address: string, headers?: Record<string, string>) {
    if (os === 'ios') tell(node, address, 'topLoadingStart', { loading: true });
    const { status, url } = await visit(address, headers);
    if (url !== address && !(await mayGo(node, url))) return;
    node.family.address = url;
    if (status >= 400) tell(node, url, 'topHttpError', { statusCode: status, description: '' });
    // Android tells of an address once the answer is there, also when there is none.
    if (os === 'android' && status !== -1) tell(node, url, 'topLoadingStart', { loading: true });
    if (os === 'android' || status !== -1) tell(node, url, 'topLoadingFinish');
    if (status !== -1) return;
    tell(node, url, 'topLoadingError', { code: -6, description: 'net::ERR_CONNECTION_REFUSED', domain: '' });
    if (os === 'android') tell(node, url, 'topLoadingStart');
  }
  async function page(node: Node, { uri, baseUrl = 'about:blank', headers = [] }: Page) {
    const url = uri ?? (baseUrl.startsWith('/') ? `file://${baseUrl}` : baseUrl);
    const sent = Object.fromEntries(headers.map(({ name, value }) => [name, value]));
    // An iPhone asks about the first page, too.
    if (os === 'android' || (await mayGo(node, url))) await go(node, url, sent);
  }
  /** Android's player looks for pictures beside the file in a folder of the app, and gives up where none is named. */
  async function animation({ props }: Node, text: string) {
    const { assets = [] }: { assets?: { p?: string }[] } = JSON.parse(text);
    if (os === 'android' && !props.imageAssetsFolder && assets.some(({ p = 'data:' }) => !p.startsWith('data:')))
      end('You must set an images folder before loading an image.');
  }
  /** The page goes to an address, if the scripts let it. */
  async function lead(node: Node, url: string) {
    if (await mayGo(node, url)) await go(node, url);
  }

  const SOURCES: Record<string, (props: Props) => [Any, (node: Node, from: Any) => Promise<void>]> = {
    RNCWebView: ({ newSource }) => [newSource, page],
    LottieAnimationView: ({ sourceJson }) => [sourceJson, animation],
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
  return { load, decide, lead };
}
