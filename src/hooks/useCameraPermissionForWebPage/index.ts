export { useCameraPermissionForWebPage } from "./useCameraPermissionForWebPage";
