export { POSPlaidOnboarding } from "./POSPlaidOnboarding";
