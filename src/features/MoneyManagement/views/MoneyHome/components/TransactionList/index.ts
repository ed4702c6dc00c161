export { TransactionList } from "./TransactionList";
