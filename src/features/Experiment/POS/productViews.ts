export { POSProductOrServiceUpsert } from "./views/POSProductOrServiceUpsert/POSProductOrServiceUpsert";
export { POSProductsAndServices } from "./views/POSProductsAndServices/POSProductsAndServices";
