export { NavigationDataProvider } from "./NavigationDataProvider";
