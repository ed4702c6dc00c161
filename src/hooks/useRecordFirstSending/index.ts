export { useRecordFirstSending } from "./useRecordFirstSending";
