export { type RecordActionLook, RecordActions } from "./RecordActions";
export { RecordBands } from "./RecordBands";
export { RecordNotes } from "./RecordNotes";
export { RecordTabs } from "./RecordTabs";
export { RecordView, useHiddenAction } from "./RecordView";
