export { SupportLoader as Support } from "./SupportLoader";
