export { ATMControls, type AtmWithdrawals, dailyAtmLimitOf } from "./ATMControls";
