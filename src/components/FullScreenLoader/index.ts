export { FullScreenLoader } from "./FullScreenLoader";
