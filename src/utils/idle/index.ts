export { idle } from "./idle";
