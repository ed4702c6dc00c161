export { BriskoPaymentsHomeHeader } from "./BriskoPaymentsHomeHeader";
