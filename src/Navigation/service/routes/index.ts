import type { RouteName } from '../routeNames';
import { homeRoutes } from './home';
import type { Route } from './kinds';
import { mediaRoutes } from './media';
import { messageRoutes } from './messages';
import { peopleRoutes } from './people';
import { placeRoutes } from './places';
import { planRoutes, voucherRoutes } from './plans';
import { postRoutes } from './posts';
import { sectionRoutes } from './sections';

/** The one table of routes: what each screen is given, and what it is about. */
const ROUTES = {
  ...sectionRoutes,
  ...homeRoutes,
  ...mediaRoutes,
  ...messageRoutes,
  ...peopleRoutes,
  ...placeRoutes,
  ...planRoutes,
  ...postRoutes,
  ...voucherRoutes,
} satisfies Record<RouteName, Route>;

type Routes = typeof ROUTES;
/** The parameters of a route. */
export type ParamsOf<Name extends RouteName> = NonNullable<Routes[Name]['params']>;
/** What follows the name in a call: required if one of the parameters is, nothing for routes without any. */
export type Given<Name extends RouteName> = Name extends RouteName
  ? [ParamsOf<Name>] extends [never]
    ? []
    : object extends ParamsOf<Name>
      ? [params?: ParamsOf<Name>]
      : [params: ParamsOf<Name>]
  : never;

type OfKind<Kind extends string> = {
  [Name in RouteName]: Routes[Name]['kind'] extends Kind ? Name : never;
}[RouteName];
export type SectionName = OfKind<'section'>;
export type PushedName = OfKind<'page' | 'task'>;

/** For notices and the like, which find out first what they open. */
export type Target = { [Name in PushedName]: [name: Name, ...Given<Name>] }[PushedName];

/** What a screen gets from its navigator. */
export type ScreenOf<Name extends RouteName> = {
  route: { key: string; name: Name } & (object extends ParamsOf<Name>
    ? { params?: ParamsOf<Name> }
    : { params: ParamsOf<Name> });
};

/** What a screen is about, in a text: two of one name with the same one show the same. */
export const describeRoute = (name: string, params: object = {}) =>
  String((ROUTES as Partial<Record<string, Route>>)[name]?.describe(params as never) ?? '');

/** Whether a screen in front can show what is asked for. */
export const isPage = (name: RouteName) => (ROUTES[name].kind as string) === 'page';
