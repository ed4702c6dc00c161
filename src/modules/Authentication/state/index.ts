export { AuthenticationProvider } from "./AuthenticationProvider";
