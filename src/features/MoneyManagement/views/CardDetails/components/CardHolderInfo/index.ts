export { CardHolderInfo } from "./CardHolderInfo";
