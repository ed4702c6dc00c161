export { BillingCard } from "./BillingCard";
export { ClientInfoCard } from "./ClientInfoCard";
