export { haveSameLines } from "./haveSameLines";
