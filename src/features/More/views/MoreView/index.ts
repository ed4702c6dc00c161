export { MoreViewLoader } from "./MoreViewLoader";
export { useLogoutMenuItem } from "./useLogoutMenuItem";
