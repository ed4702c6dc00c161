export { DepositEditLoader as DepositEdit } from "./DepositEditLoader";
export { QuoteCreateRequiredDeposit } from "./QuoteCreateRequiredDeposit";
