/** For lazily loaded screens, unlike `index.ts`, which is loaded when the app starts. */
export { type MenuItem, MoreItemList } from "./components";
export { useLogoutMenuItem } from "./views/MoreView/useLogoutMenuItem";
