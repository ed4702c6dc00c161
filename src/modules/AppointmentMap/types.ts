import type { Coordinates } from "@/platform/map";

/** A position with one or more appointments. */
export interface MapMarker {
	id: string;
	/** "visit", "assessment", "task" or "buffer" */
	type: string;
	/** The text beside the pin, usually a time. */
	label: string;
	initialsOfAssignees: readonly string[];
	/** All appointments at this position are complete. */
	isComplete: boolean;
	isUnscheduled: boolean;
	coordinates: Coordinates;
	/** For an assessment, the id of its request. */
	appointmentIds: readonly string[];
}
