export { AppNavigation } from "./AppNavigation";
