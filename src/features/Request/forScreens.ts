/** For lazily loaded screens, unlike `index.ts`, which is loaded when the app starts. */
export { includedFor } from "./hooks/useRequestQuery";
export { requestSaving } from "./views/RequestCreate/useRequestCreate";
