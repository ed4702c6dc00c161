export { CardField } from "./CardField.web";
export { cardEntry } from "./cardEntry.web";
export type { BankDetails, BillingDetails, CardProcessor, EnteredCard } from "./types";
