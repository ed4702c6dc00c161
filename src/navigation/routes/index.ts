export {
	ROUTES_WITH_ABSOLUTE_POSITIONED_BOTTOM_TABS,
	ROUTES_WITHOUT_BOTTOM_TABS,
} from "./bottomTabRoutes";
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
export { DEEP_LINK_PREFIX, followLink, type IncomingLink, pendingLink } from "./incomingLink";
export {
	currentLayout,
	findUnavailableRoutes,
	type Layout,
	setCurrentLayout,
	tabRoutes,
} from "./layout";
export { lazyNavigator, lazyScreen, ScreenLoadingContext } from "./lazyScreen";
export * from "./names";
export {
	navigate,
	navigateAwayFromError,
	navigateBack,
	navigateOnCurrentTab,
	navigateToBottomTab,
	openHome,
	openPressedTab,
	pressBack,
	type TabAfterError,
	tabAfterError,
} from "./navigate";
export { navigationRef } from "./navigationRef";
export { canOpen, getActiveMainTabName, open, type ParamsOf, push } from "./open";
export { JobCreateSourceEnum, TaskCreateOrigin, VisitViewOrigin } from "./origins";
export type { RouteParams } from "./params";
export { recordId, recordParams, screenIdentity } from "./recordScreens";
export { groupsOfRoute, type RouteName, type ScreenGroup } from "./screenGroups";
export { CollectSignatureObjects } from "./signatures";
export {
	firstScreen,
	groupsOfStack,
	isStack,
	routesInGroups,
	type StackRoute,
	stackHasRoute,
} from "./stackRoutes";
export { useParams } from "./useParams";
export {
	forgetWaitingNavigation,
	isSignedInRootReady,
	navigateWhenReady,
	whenReadyFor,
} from "./whenReady";
export * from "./workObjects";
