export { CardReaderPaymentViewLoader as CardReaderPaymentView } from "./CardReaderPaymentViewLoader";
