export { PaymentAmountFormLoader } from "./PaymentAmountFormLoader";
