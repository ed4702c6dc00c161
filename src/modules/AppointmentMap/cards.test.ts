/*
 * Checks that cards and pins find each other in both directions although visits and requests can
 * have the same number.
 */
import { cardOf, markerOf, toCards } from "./cards";

const home = { latitude: 43.6, longitude: -116.2 };
const office = { latitude: 43.5, longitude: -116.3 };

const appointment = (type: string, id: string, coordinates: typeof home) =>
	({ type, id, location: { address: { coordinates } } }) as Parameters<typeof toCards>[0][number];
const marker = (appointmentIds: string[], coordinates: typeof home) => ({
	id: appointmentIds.join(),
	type: "visit",
	label: "",
	initialsOfAssignees: [],
	isComplete: false,
	isUnscheduled: false,
	coordinates,
	appointmentIds,
});

test("a visit and a request with the same number keep their own cards and pins", () => {
	const cards = toCards([
		appointment("visit", "118", home),
		appointment("assessment", "118", office),
		appointment("assessment", "118", office),
	]);
	// Even the repeated assessment needs its own key, though its type, number and position are the
	// same.
	expect(new Set(cards.map(({ key }) => key)).size).toBe(3);
	const markers = [marker(["118"], office), marker(["118"], home), marker(["9"], home)];
	// Two markers contain "118", so the position has to decide: the visit at home belongs to index
	// 1, both assessments at the office to index 0.
	expect(cards.map((card) => markers.indexOf(markerOf(card, markers) as never))).toEqual([1, 0, 0]);
	// The last one is reserved time, which has a position but no card.
	expect(markers.map((one) => cards.indexOf(cardOf(one, cards) as never))).toEqual([1, 0, -1]);
});
