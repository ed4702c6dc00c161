export { TOSFooter } from "./TOSFooter";
