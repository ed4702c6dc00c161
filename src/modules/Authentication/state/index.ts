export { AuthenticationProvider } from "./AuthenticationProvider";
export { startEagerAuthCheck } from "./startEagerAuthCheck";
