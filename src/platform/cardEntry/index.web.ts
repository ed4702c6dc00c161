export { CardField } from "./CardField.web";
export { cardEntry } from "./cardEntry.web";
export type { BankDetails, CardProcessor, EnteredCard } from "./types";
