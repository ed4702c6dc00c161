export {
	useBottomTabsAnimationListener,
	useBottomTabsAnimationSubscription,
	useIsBottomTabsHidden,
	useSetBottomTabsAnimation,
} from "./animation";
export { BottomTabsLoader } from "./BottomTabsLoader";
export { BottomTabVisibilityContext, BottomTabVisibilityProvider } from "./BottomTabVisibility";
export {
	BOTTOM_TABS_ANIMATION_DURATION,
	BOTTOM_TABS_HEIGHT,
	BOTTOM_TABS_HIDDEN_POSITION,
	QUICK_CREATE_SAFE_AREA,
	SMALL_SCREEN_WIDTH,
	useBottomTabsTotalHeight,
} from "./dimensions";
export { useSystemBarPadding } from "./useSystemBarPadding";
export { useBottomBarHeight, ViewWithBottomPadding } from "./ViewWithBottomPadding";
