export { screenTarget, useScreensWithCurrentData } from "./useLiveScreens";
