export { PaymentConfirmationLoader } from "./PaymentConfirmationLoader";
