export { changeList, inOrderOf } from "./changeList";
