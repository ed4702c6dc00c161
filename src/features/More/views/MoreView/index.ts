export { MoreViewLoader } from "./MoreViewLoader";
