export { PaymentOptions } from "./PaymentOptions";
