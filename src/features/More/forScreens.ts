/** For screens that load later: the app reads `index.ts` when it starts. */
export { type MenuItem, MoreItemList } from "./components";
export { useLogoutMenuItem } from "./views/MoreView/useLogoutMenuItem";
