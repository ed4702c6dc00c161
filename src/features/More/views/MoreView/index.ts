export { logoutMenuItem } from "./logoutMenuItem";
export { MoreViewLoader } from "./MoreViewLoader";
export { useOnLogoutPress } from "./useOnLogoutPress";
