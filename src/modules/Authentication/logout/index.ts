export { LogoutProvider } from "./LogoutProvider";
