export { AuthorizationProvider } from "./AuthorizationProvider";
