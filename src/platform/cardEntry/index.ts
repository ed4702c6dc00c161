export { CardField } from "./CardField";
export { cardEntry } from "./cardEntry";
export type { BankDetails, CardProcessor, EnteredCard } from "./types";
