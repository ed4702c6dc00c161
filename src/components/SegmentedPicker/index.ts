export { SegmentedPicker, type SegmentedPickerOption } from "./SegmentedPicker";
