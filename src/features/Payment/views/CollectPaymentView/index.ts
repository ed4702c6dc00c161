export { CollectPaymentViewLoader as CollectPaymentView } from "./CollectPaymentViewLoader";
