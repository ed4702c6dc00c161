export { PaymentEnd } from "./PaymentEnd";
