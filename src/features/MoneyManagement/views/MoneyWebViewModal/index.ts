export { MoneyWebViewModal } from "./MoneyWebViewModal";
