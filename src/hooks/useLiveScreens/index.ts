export { screenTarget, useLiveScreens } from "./useLiveScreens";
