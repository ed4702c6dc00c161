export { HeaderDate } from "./HeaderDate";
export { POSAppBar } from "./POSAppBar";
export { POSHomeAppBar } from "./POSHomeAppBar";
