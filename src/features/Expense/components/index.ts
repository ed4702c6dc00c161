export { AccountingCodeSelect } from "./AccountingCodeSelect";
export { ExpenseDetailsInput } from "./ExpenseDetailsInput";
export { ExpenseErrorFeedback } from "./ExpenseErrorFeedback";
export type { ExpenseValues } from "./expenseValues";
export { ReceiptUploadCard } from "./ReceiptUploadCard";
export { ReimbursableSelect } from "./ReimbursableSelect";
export { SelectedLinkedJob } from "./SelectedLinkedJob";
