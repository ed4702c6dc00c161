export { SwitchFranchiseViewLoader as SwitchFranchiseView } from "./SwitchFranchiseViewLoader";
