export { POSDemoPaymentSuccessView } from "./POSDemoPaymentSuccessView";
export { POSDemoPaymentView } from "./POSDemoPaymentView";
