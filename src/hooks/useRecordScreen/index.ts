export { type RecordScreen, useRecordScreen } from "./useRecordScreen";
