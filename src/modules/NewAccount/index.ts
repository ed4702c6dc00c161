export { useCreateAccount } from "./useCreateAccount";
