/** What a card's action does. */
export enum TimeSheetStatus {
	APPROVED,
	EDITABLE,
	RUNNING,
	/** The service hasn't heard of it yet, so it can't be changed there. */
	WAITING,
}
