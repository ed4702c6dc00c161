export { SetUpProvider, useSetUpContext, useSetUpRefreshContext } from "./SetUpProvider";
export { briskoPaymentsSetupIsComplete, type SetUpStatus } from "./setUpStatus";
export { BRISKO_PAYMENTS_SET_UP_QUERY } from "./useBriskoPaymentsSetUpQuery";
export { hasViewedScreen, markScreenAsVisited } from "./viewedScreens";
