export { SavedMethodIcon } from "./SavedMethodIcon";
