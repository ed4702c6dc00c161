export { PaymentInformationSection } from "./PaymentInformationSection";
export { PaymentMethodDetails } from "./PaymentMethodDetails";
