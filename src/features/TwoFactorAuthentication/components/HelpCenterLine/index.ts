export { HelpCenterLine } from "./HelpCenterLine";
