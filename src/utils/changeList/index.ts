export { changeList, changeTeam, idsOf, inOrderOf } from "./changeList";
