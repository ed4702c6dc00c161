export { POSCheckout } from "./POSCheckout";
