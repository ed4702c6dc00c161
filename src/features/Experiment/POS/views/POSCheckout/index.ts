export { POSCheckout } from "./POSCheckout";
export { POS_PRODUCTS, productsVariables } from "./useProductOrService";
