export { afterStart } from "./afterStart";
export { idle } from "./idle";
