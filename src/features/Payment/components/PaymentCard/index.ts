export { PaymentCard, type PaymentRecord, type PaymentRefund } from "./PaymentCard";
