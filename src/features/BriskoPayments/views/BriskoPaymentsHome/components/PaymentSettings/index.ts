export { PaymentSettings } from "./PaymentSettings";
