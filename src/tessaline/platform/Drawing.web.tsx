import type { DrawingProps } from "./Drawing.types";

/** Uses the browser's SVG, which needs no library in the first script. */
export const Drawing = ({ path, side, stroke, color, filled, testID }: DrawingProps) => (
	<svg
		width={side}
		height={side}
		viewBox="0 0 24 24"
		fill={filled ? color : "none"}
		stroke={color}
		strokeWidth={stroke}
		strokeLinecap="round"
		strokeLinejoin="round"
		style={{ flexShrink: 0, display: "block" }}
		aria-hidden
		data-testid={testID}
	>
		<path d={path} />
	</svg>
);
