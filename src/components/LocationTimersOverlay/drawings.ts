import { box, circle, type Shape } from "@/components/Picture";

/** A client's property and the area around it. */
const property: Shape[] = [
	{ path: circle(100, 84, 70), fill: "green--lightest" },
	{ path: "M66 98v-30l34-26 34 26v30z", fill: "white", line: { color: "greyBlue", width: 4 } },
	{ path: box(92, 74, 16, 24), fill: "greyBlue--light" },
];

/** The property with a running clock. */
export const LocationTimerOnboardingSVG: Shape[] = [
	...property,
	{ path: circle(146, 114, 26), fill: "green" },
	{ path: "M146 100v14l10 7", line: { color: "white", width: 5 } },
];

/** The property with a notification. */
export const ManualLocationTimerOnboardingSVG: Shape[] = [
	...property,
	{ path: box(92, 96, 92, 40, 10), fill: "white", line: { color: "greyBlue", width: 3 } },
	{ path: circle(112, 116, 10), fill: "green" },
	{ path: box(130, 106, 42, 6, 3), fill: "greyBlue" },
	{ path: box(130, 118, 30, 6, 3), fill: "greyBlue--light" },
];
