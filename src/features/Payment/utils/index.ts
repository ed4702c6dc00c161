export * from "@/utils/payments";
export { mapClientAddressToStripe } from "./billingAddress";
export * from "./paymentMethods";
export { determinePaymentStatusLabel, showRefunds } from "./paymentStatus";
