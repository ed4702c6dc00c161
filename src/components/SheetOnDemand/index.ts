export { SheetOnDemand } from "./SheetOnDemand";
