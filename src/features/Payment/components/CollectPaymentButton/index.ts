export { CollectPaymentButton } from "./CollectPaymentButton";
