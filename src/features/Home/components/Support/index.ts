export { Support } from "./Support";
