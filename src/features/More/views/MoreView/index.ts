export { MoreViewLoader } from "./MoreViewLoader";
export { useLogoutMenuItem } from "./useLogoutMenuItem";
export { useOnLogoutPress } from "./useOnLogoutPress";
