export { ProductMarketing } from "./ProductMarketing";
