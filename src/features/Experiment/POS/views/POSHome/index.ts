export { POSHome } from "./POSHome";
