export { POSStripeOnboarding } from "./POSStripeOnboarding";
