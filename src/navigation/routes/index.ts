export {
	ASSISTANT_PATH,
	type DeepLink,
	isSignedOutLink,
	navigateToDeepLink,
	navigateToMoneyManagement,
	screenOfLink,
	UNAUTHENTICATED_URL_TO_ROUTE_MAP,
	URL_TO_ROUTE_MAP,
} from "./deepLinks";
export { isDoubleTap, isSecondTap } from "./doubleTap";
export type { FeatureRoute } from "./featureRoute";
export {
	leaveBehindTab,
	navigate,
	navigateAwayFromError,
	navigateBack,
	navigateOnCurrentTab,
	navigateToBottomTab,
	openHome,
	pressBack,
	type WayOut,
	wayOutOfError,
} from "./functions";
export { firstScreen, holds, isStack, routesAt, type StackRoute, stackPlaces } from "./holders";
export { DEEP_LINK_PREFIX, followLink, type IncomingLink, pendingLink } from "./incomingLink";
export { absentRoutes, currentLayout, type Layout, showLayout, tabRoutes } from "./layout";
export { lazyNavigator, lazyScreen, ScreenLoadingContext } from "./lazyScreen";
export {
	ROUTES_WITH_ABSOLUTE_POSITIONED_BOTTOM_TABS,
	ROUTES_WITHOUT_BOTTOM_TABS,
} from "./lists";
export * from "./names";
export { navigationRef } from "./navigationRef";
export { canOpen, getActiveMainTabName, open, type ParamsOf, push } from "./open";
export { JobCreateSourceEnum, TaskCreateOrigin, VisitViewOrigin } from "./origins";
export type { RouteParams } from "./params";
export { type Place, type RouteName, routePlaces } from "./places";
export { recordId, recordParams, shownOn } from "./records";
export { CollectSignatureObjects } from "./signatures";
export { useParams } from "./useParams";
export {
	forgetWaitingNavigation,
	isSignedInRootReady,
	navigateWhenReady,
	whenReadyFor,
} from "./whenReady";
export * from "./workObjects";
