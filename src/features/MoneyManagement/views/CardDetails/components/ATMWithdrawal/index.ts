export { ATMWithdrawal } from "./ATMWithdrawal";
