export { TimeTrackedLoader } from "./TimeTrackedLoader";
