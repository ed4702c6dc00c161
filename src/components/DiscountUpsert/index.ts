export { DiscountUpsert } from "./DiscountUpsert";
export type { DiscountOptions, PreviousDiscount } from "./discountState";
export { messages as discountUpsertMessages } from "./messages";
