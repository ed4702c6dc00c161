export { LogoutProvider } from "./LogoutProvider";
export { useLogout } from "./useLogout";
