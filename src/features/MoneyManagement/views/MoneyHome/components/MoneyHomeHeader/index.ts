export { type Balances, MoneyHomeHeader } from "./MoneyHomeHeader";
