import { box, circle, type Shape } from "@/components/Picture";

const corner = (path: string): Shape => ({ path, line: { color: "white", width: 6 } });

/** A house in a camera's viewfinder, and an earlier photo. */
export const cameraAndPhotosPicture: Shape[] = [
	{ path: "M196 52l78 20-31 122-78-20z", fill: "greyBlue--light" },
	{ path: "M203 63l60 15-20 80-60-15z", fill: "green--lighter" },
	{ path: box(62, 40, 168, 176, 10), fill: "white" },
	{ path: box(74, 52, 144, 124, 4), fill: "blue--lightest" },
	{ path: circle(194, 76, 10), fill: "white" },
	{ path: "M74 150h144v22a4 4 0 0 1-4 4H78a4 4 0 0 1-4-4z", fill: "green--lighter" },
	{ path: box(108, 108, 76, 48), fill: "white" },
	{ path: "M98 112l48-34 48 34z", fill: "green" },
	{ path: box(138, 126, 18, 30, 2), fill: "green--dark" },
	{ path: box(116, 122, 14, 14, 2), fill: "blue--light" },
	{ path: box(164, 122, 14, 14, 2), fill: "blue--light" },
	{ path: box(84, 190, 78, 8, 4), fill: "greyBlue--light" },
	corner("M40 50V34a12 12 0 0 1 12-12h16"),
	corner("M224 22h16a12 12 0 0 1 12 12v16"),
	{ path: circle(232, 196, 26), fill: "green" },
	{ path: box(217, 187, 30, 21, 5), fill: "white" },
	{ path: "M225 188l3-5h8l3 5z", fill: "white" },
	{ path: circle(232, 198, 6), fill: "green" },
];
