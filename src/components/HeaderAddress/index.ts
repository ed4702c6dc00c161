export { HeaderAddress } from "./HeaderAddress";
