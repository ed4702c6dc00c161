export type { FeatureRoute } from "./featureRoute";
export * from "./names";
export type { RouteParams } from "./params";
export { type Place, type RouteName, routePlaces } from "./places";
