/** For screens that load later: the app reads `index.ts` when it starts. */
export { SetUpProvider, useSetUpContext, useSetUpRefreshContext } from "./context";
export { useBriskoPaymentsManagedAccountQuery } from "./hooks/useBriskoPaymentsManagedAccountQuery";
