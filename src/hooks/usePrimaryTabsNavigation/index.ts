export { usePrimaryTabsNavigation } from "./usePrimaryTabsNavigation";
