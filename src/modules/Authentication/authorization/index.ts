export { AuthorizationProvider } from "./AuthorizationProvider";
export { useAuthorize } from "./useAuthorize";
