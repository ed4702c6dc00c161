export { PaymentLayout } from "./PaymentLayout";
