export * from "./FinancialCalculator";
export { mapImageToCreateAttributes } from "./imageAttributes";
export * from "./invoiceCreate";
export * from "./jobLineItems";
export * from "./lineItemAttributes";
export { messages as invoiceTermsMessages } from "./messages";
export * from "./sentAttributes";
export { useMapPaymentSchedule } from "./useMapPaymentSchedule";
export * from "./vocabulary";
