/** What decides which routes exist. */
export type Visitor = { signedIn: boolean; children: number; active: boolean; developer: boolean };

/**
 * Where a route lies: screens in the main stack, tabs in the home or the progress tabs, sheets and cards in the root
 * stack, above all of them.
 */
export type Kind = 'screen' | 'home tab' | 'progress tab' | 'sheet' | 'card';

/** A route's name, which knows by its type what the route is opened with. */
// biome-ignore lint/suspicious/noExplicitAny: any route at all.
export type RouteName<Params = any> = string & { readonly __opens?: (params: Params) => void };

/** The id of a data pipe, which knows by its type what the pipe holds. */
export type PipeId<Value> = string & { readonly __holds?: (value: Value) => Value };

/** Whether a link may hand this value to its screen. Anybody can write a link: what has no check is left out. */
// biome-ignore lint/suspicious/noExplicitAny: the checks know what they want of the children.
export type LinkCheck = (value: string, students: any) => boolean;

export type Link<Params> = {
  path: string;
  takes?: { readonly [Key in keyof Params]?: LinkCheck };
  /** The tabs that lie beneath when the link starts the app; without them the child's first tab. */
  above?: readonly RouteRecord[];
  /** Of no use to a child without live classes: a link that names one leads nowhere. */
  forEnrolled?: boolean;
};

// biome-ignore lint/suspicious/noExplicitAny: any route at all.
export type RouteRecord<Params = any, ForChild extends boolean = boolean> = {
  /** The name under which a navigator registers the route. */
  readonly ROUTE: RouteName<Params>;
  /** What analytics calls the screen; also the visible label of a tab. */
  readonly LABEL: string;
  /** The link path that opens it. */
  readonly PATH?: string;
  readonly kind: Kind;
  readonly exists: (visitor: Visitor) => boolean;
  /** Exists for an active child only, whom the navigator hands to it. */
  readonly forChild: ForChild;
  /** Closes when another child becomes active: what it shows is the former one's. */
  readonly endsWithTurn: boolean;
  readonly column?: boolean | 'safe';
  readonly link?: Link<Params>;
};

type Options<Params> = {
  /** The navigator puts the screen into the centred column; "safe" keeps it clear of the home bar, too. */
  column?: boolean | 'safe';
  link?: Link<Params>;
  /** Only where no link opens it. */
  PATH?: string;
};

/** In the order of their definition: the first one that exists is where its navigator starts. */
export const ALL_ROUTES: RouteRecord[] = [];

/** The makers of the routes that exist for these visitors. */
export function routesFor<ForChild extends boolean>(
  forChild: ForChild,
  exists: RouteRecord['exists'],
  endsWithTurn = false,
) {
  const maker =
    <K extends Kind>(kind: K) =>
    <Params = undefined>(ROUTE: string, LABEL: string, { link, PATH, column }: Options<NoInfer<Params>> = {}) => {
      if (ALL_ROUTES.some((other) => other.ROUTE === ROUTE)) throw new Error(`Two routes are called "${ROUTE}"`);
      const path = link?.path ?? PATH;
      const record: RouteRecord<Params, ForChild> & { readonly kind: K } = {
        ROUTE,
        LABEL,
        ...(path && { PATH: path }),
        kind,
        exists,
        forChild,
        endsWithTurn,
        column,
        link,
      };
      ALL_ROUTES.push(record);
      return record;
    };
  return {
    screen: maker('screen'),
    homeTab: maker('home tab'),
    progressTab: maker('progress tab'),
    sheet: maker('sheet'),
    card: maker('card'),
  };
}
