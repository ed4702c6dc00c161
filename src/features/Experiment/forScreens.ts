/** For screens that load later: others of the app read `index.ts` earlier. */
export { CollectPaymentButton } from "./POS/views/POSHome/CollectPaymentButton";
