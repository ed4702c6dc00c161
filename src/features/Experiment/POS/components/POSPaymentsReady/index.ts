export { POSPaymentsReady } from "./POSPaymentsReady";
