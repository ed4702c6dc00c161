export { useCameraOnWebPage } from "./useCameraOnWebPage";
