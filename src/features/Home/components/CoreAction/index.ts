export { CoreActionLoader } from "./CoreActionLoader";
