export { BriskoMoneyLoading } from "./BriskoMoneyLoading";
export { BriskoMoneyLoadingLoader } from "./BriskoMoneyLoadingLoader";
