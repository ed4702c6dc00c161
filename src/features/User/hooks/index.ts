export { usePasswordReset } from "./usePasswordReset";
export { useUserCreate } from "./useUserCreate";
export { useUserEdit } from "./useUserEdit";
