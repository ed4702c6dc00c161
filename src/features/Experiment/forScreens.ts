/** For lazily loaded screens, unlike `index.ts`, which is loaded when the app starts. */
export { CollectPaymentButton } from "./POS/views/POSHome/CollectPaymentButton";
