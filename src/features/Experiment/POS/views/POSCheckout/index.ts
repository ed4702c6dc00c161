export { POSCheckout } from "./POSCheckout";
export { getProductsVariables, POS_PRODUCTS } from "./useProductOrService";
