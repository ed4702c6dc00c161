import type { Shape } from "@/components/Picture";

/** The torn lower edge of a slide's dark background. */
export const tornEdge: Shape[] = [
	{
		path: "M0 24V12l14-5 12 6 17-9 15 7 18-4 13 8 20-9 16 5 14-7 19 8 15-3 17 7 14-10 18 6 16-4 13 8 20-8 15 5 17-7 14 8 19-6 16 9 14-8 20 5 14-7V24z",
		fill: "surface",
	},
];
