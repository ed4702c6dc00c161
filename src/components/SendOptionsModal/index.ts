export { SendOptionsModal } from "./SendOptionsModal";
