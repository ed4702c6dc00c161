/** For screens that load later: the app reads `index.ts` when it starts. */
export { includedFor } from "./hooks/useRequestQuery";
export { requestSaving } from "./views/RequestCreate/useRequestCreate";
