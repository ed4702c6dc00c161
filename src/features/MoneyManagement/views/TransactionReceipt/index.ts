export { TransactionReceiptLoader as TransactionReceipt } from "./TransactionReceiptLoader";
