export { useRecordScreen } from "./useRecordScreen";
