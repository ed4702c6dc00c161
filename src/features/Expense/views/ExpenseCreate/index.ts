export { ExpenseCreateLoader as ExpenseCreate } from "./ExpenseCreateLoader";
