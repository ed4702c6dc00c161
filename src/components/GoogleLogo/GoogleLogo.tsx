import { Picture, type Shape } from "@/components/Picture";

/** A segment of the ring around (22, 22), clockwise between two points. */
const arc = (color: `#${string}`, from: string, to: string): Shape => ({
	path: `M${from}A11 11 0 0 1 ${to}`,
	line: { color, width: 5.5, butt: true },
});

/** Google's own mark, in its own colours, on a grid of 44. */
const googleMark: Shape[] = [
	arc("#E94235", "12.470 16.500", "29.780 14.220"),
	arc("#FBBC04", "12.470 27.500", "12.470 16.500"),
	arc("#34A853", "29.070 30.430", "12.470 27.500"),
	arc("#4285F4", "33 22", "29.070 30.430"),
	{ path: "M22 19.250h13.450a13.700 13.700 0 0 1 .1 5.500H22z", fill: "#4285F4" },
];

export const GoogleLogo = () => (
	<Picture shapes={googleMark} grid={[44, 44]} width={44} height={44} />
);
