export { MoveMoneyLoader as MoveMoney } from "./MoveMoneyLoader";
