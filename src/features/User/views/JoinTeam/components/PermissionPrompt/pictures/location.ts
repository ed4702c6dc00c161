import { box, circle, type Shape } from "@/components/Picture";

const road = (path: string, width = 12): Shape => ({
	path,
	line: { color: "white", width, butt: true },
});

/** A map with the day's route from stop to stop. */
export const locationPicture: Shape[] = [
	{ path: box(34, 22, 252, 242, 20), fill: "green--lightest" },
	{ path: "M34 42a20 20 0 0 1 20-20h62v78H34z", fill: "green--lighter" },
	{ path: "M214 150h72v80h-72z", fill: "green--lighter" },
	{ path: "M128 22h72v78h-72z", fill: "blue--lightest" },
	road("M34 106h252"),
	road("M122 22v220"),
	road("M206 22v220"),
	road("M34 176h252", 8),
	{
		path: "M76 206v-24a6 6 0 0 1 6-6h34a6 6 0 0 0 6-6v-58a6 6 0 0 1 6-6h72a6 6 0 0 0 6-6v-6",
		line: { color: "green", width: 7 },
	},
	{ path: circle(76, 206, 11), fill: "white" },
	{ path: circle(76, 206, 7), fill: "green" },
	{ path: circle(122, 140, 11), fill: "white" },
	{ path: circle(122, 140, 7), fill: "green" },
	{ path: "M206 104c-18-21-27-34-27-47a27 27 0 0 1 54 0c0 13-9 26-27 47z", fill: "heading" },
	{ path: circle(206, 57, 11), fill: "white" },
];
