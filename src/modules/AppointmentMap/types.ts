import type { Coordinates } from "@/platform/map";

/** A spot with one appointment or several. */
export interface MapMarker {
	id: string;
	/** "visit", "assessment", "task" or "buffer" */
	type: string;
	/** Beside the pin: a time, mostly. */
	label: string;
	initialsOfAssignees: readonly string[];
	/** All appointments at the spot are. */
	isComplete: boolean;
	isUnscheduled: boolean;
	coordinates: Coordinates;
	/** An assessment goes by the id of its request. */
	appointmentIds: readonly string[];
}
