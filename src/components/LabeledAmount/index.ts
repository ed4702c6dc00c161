export { LabeledAmount } from "./LabeledAmount";
export { LabeledAmountGroup } from "./LabeledAmountGroup";
