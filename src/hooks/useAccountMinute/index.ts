export { accountNow, useAccountMinute } from "./useAccountMinute";
