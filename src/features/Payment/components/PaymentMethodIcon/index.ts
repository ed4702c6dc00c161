export { PaymentMethodIcon } from "./PaymentMethodIcon";
