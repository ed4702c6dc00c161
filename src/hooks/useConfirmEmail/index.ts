export { useConfirmEmail } from "./useConfirmEmail";
