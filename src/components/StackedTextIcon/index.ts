export { StackedTextIcon } from "./StackedTextIcon";
