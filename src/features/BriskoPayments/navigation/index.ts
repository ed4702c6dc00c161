export { closeParentNavigator } from "./leaveScreen";
export { openAsOnlyScreen, openPaymentsHome, type SetUpNavigation } from "./openAsOnlyScreen";
export { originOf, returnRouteOf } from "./origin";
export { SetUpHeader } from "./SetUpHeader";
export { useBriskoPaymentsSetUpNavigationController } from "./useBriskoPaymentsSetUpNavigationController";
