import type { DrawingProps } from "./Drawing.types";

/** The browser draws it by itself, without a library in the first script. */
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
