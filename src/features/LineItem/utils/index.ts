export * from "./acceptedAttributes";
export * from "./FinancialCalculator";
export { fragmentToLineItem, newestLineItem } from "./fragmentToLineItem";
export { mapImageToCreateAttributes } from "./imageAttributes";
export * from "./invoiceCreate";
export * from "./lineItemAttributes";
export { messages as invoiceTermsMessages } from "./messages";
export { useMapPaymentSchedule } from "./useMapPaymentSchedule";
export * from "./vocabulary";
