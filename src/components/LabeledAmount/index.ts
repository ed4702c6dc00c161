export { LabeledAmount, type LabeledAmountProps } from "./LabeledAmount";
export { LabeledAmountGroup } from "./LabeledAmountGroup";
