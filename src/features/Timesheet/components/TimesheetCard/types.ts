/** Determines the button on an entry's card. */
export enum TimeSheetStatus {
	APPROVED,
	EDITABLE,
	RUNNING,
	/** The entry hasn't been sent yet, so it can't be edited. */
	WAITING,
}
