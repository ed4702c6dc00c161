export * from "./PaymentIcon";
