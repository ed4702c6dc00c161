export { BriskoPaymentsHomeLoader as BriskoPaymentsHome } from "./BriskoPaymentsHomeLoader";
