export * from "./Checkbox";
export { CheckboxMark } from "./CheckboxMark";
export * from "./types";
