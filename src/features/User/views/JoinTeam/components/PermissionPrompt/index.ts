export { PermissionPromptLoader } from "./PermissionPromptLoader";
