/** Determines the button on an entry's card. */
export enum TimeSheetStatus {
	APPROVED,
	EDITABLE,
	RUNNING,
}
