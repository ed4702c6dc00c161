/** For screens that load later: the app reads `index.ts` when it starts. */
export { type MenuItem, MoreItemList } from "./components";
export { logoutMenuItem } from "./views/MoreView/logoutMenuItem";
export { useOnLogoutPress } from "./views/MoreView/useOnLogoutPress";
