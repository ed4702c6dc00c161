export { screenTarget, useScreensWithCurrentData } from "./useScreensWithCurrentData";
