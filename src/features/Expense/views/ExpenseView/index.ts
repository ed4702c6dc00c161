export { ExpenseViewLoader as ExpenseView } from "./ExpenseViewLoader";
