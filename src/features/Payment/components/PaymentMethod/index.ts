export { PaymentMethod } from "./PaymentMethod";
