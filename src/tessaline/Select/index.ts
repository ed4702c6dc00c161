export { SelectPressable } from "../platform/SelectPressable";
export { Option } from "./Option";
export { Select } from "./Select";
