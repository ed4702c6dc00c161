export { changeList, idsOf, inOrderOf } from "./changeList";
