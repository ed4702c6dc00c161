export { CloseModalButton, type CloseModalButtonProps } from "./CloseModalButton";
