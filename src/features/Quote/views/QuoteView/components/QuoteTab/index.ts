export { DepositCard } from "./DepositCard";
export { QuoteTab } from "./QuoteTab";
export { RequestedChangesCard } from "./RequestedChangesCard";
