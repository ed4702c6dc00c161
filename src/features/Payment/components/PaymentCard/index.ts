export { PaymentCard, type PaymentRecord } from "./PaymentCard";
