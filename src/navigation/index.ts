export { AppNavigation } from "./AppNavigation";
export { fetchScreen } from "./stacks/usePrefetchScreens";
