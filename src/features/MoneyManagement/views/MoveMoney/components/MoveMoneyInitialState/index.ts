export { MoveMoneyInitialState } from "./MoveMoneyInitialState";
