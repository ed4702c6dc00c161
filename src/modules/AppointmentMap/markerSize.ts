import type { MapMarker } from "./types";

/* The sizes of pins and their labels, in points. */

const DEFAULT_MARKER_WIDTH = 34;
const FOCUSED_MARKER_WIDTH = 40;
const MULTI_USER_MARKER_WIDTH = 60;
export const LABEL_GAP = 4;

export const hasSeveralAppointments = ({ appointmentIds }: MapMarker) => appointmentIds.length > 1;

/** Whether the pin has two discs. */
export function isWide(marker: MapMarker, isFocused: boolean): boolean {
	if (isFocused) return false;
	const hasSeveral = hasSeveralAppointments(marker);
	if (marker.isComplete && hasSeveral) return true;
	if (marker.isComplete || hasSeveral) return false;
	return marker.initialsOfAssignees.length > 1 && !marker.isUnscheduled;
}

/** A single disc is as wide as it is high. */
export const heightOf = (isFocused: boolean): number =>
	isFocused ? FOCUSED_MARKER_WIDTH : DEFAULT_MARKER_WIDTH;

export const widthOf = (marker: MapMarker, isFocused: boolean): number =>
	isWide(marker, isFocused) ? MULTI_USER_MARKER_WIDTH : heightOf(isFocused);

/** The space for the label. "Unscheduled" needs more than a time. */
export const labelWidthOf = ({ isUnscheduled }: MapMarker) => (isUnscheduled ? 90 : 80);

/** The approximate width of the label's text, with its distance from the pin. */
export const textWidthOf = (marker: MapMarker): number =>
	Math.min(LABEL_GAP + labelWidthOf(marker), 8 * (marker.label.length + 1));

/** The pin's tip, in its lower right corner, as fractions of the image with its label. */
export function getMarkerAnchor(marker: MapMarker, isFocused: boolean, hasLabel: boolean) {
	const width = widthOf(marker, isFocused);
	const widthWithLabel = width + LABEL_GAP + labelWidthOf(marker);
	return { x: hasLabel ? width / widthWithLabel : 1, y: 1 };
}
