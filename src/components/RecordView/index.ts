export { type RecordActionOptions, RecordActions } from "./RecordActions";
export { RecordBands } from "./RecordBands";
export { RecordNotes } from "./RecordNotes";
export { RecordTabs } from "./RecordTabs";
export { RecordView, useShowHiddenAction } from "./RecordView";
