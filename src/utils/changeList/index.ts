export { changeList } from "./changeList";
