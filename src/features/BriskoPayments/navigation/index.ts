export { closeParentNavigator, openPaymentsHome, startWith } from "./leaving";
export { originOf, returnRouteOf } from "./origin";
export { SetUpHeader } from "./SetUpHeader";
export { useBriskoPaymentsSetUpNavigationController } from "./useBriskoPaymentsSetUpNavigationController";
