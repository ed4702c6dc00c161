export { MoveMoneyForm } from "./MoveMoneyForm";
