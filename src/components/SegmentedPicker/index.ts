export { SegmentedPicker } from "./SegmentedPicker";
