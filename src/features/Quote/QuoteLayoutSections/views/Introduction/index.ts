export { Introduction } from "./Introduction";
