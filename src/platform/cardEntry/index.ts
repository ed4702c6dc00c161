export { CardField } from "./CardField";
export { cardEntry } from "./cardEntry";
export type { BankDetails, BillingDetails, CardProcessor, EnteredCard } from "./types";
