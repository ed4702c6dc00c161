export type { FeatureRoute } from "./featureRoute";
export { navigate, navigateBack } from "./functions";
export { type StackRoute, stackPlaces } from "./holders";
export { lazyNavigator, lazyScreen } from "./lazyScreen";
export * from "./names";
export { navigationRef } from "./navigationRef";
export { activeTabHolds, getActiveMainTabName, open, type ParamsOf, push } from "./open";
export type { RouteParams } from "./params";
export { type Place, type RouteName, routePlaces } from "./places";
