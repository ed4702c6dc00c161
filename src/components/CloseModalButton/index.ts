export { CloseModalButton } from "./CloseModalButton";
