import type { IconDrawingProps } from "./IconDrawing.types";

/** Uses the browser's SVG, which needs no library in the first script. */
export const IconDrawing = ({
	path,
	size,
	strokeWidth,
	color,
	isFilled,
	testID,
}: IconDrawingProps) => (
	<svg
		width={size}
		height={size}
		viewBox="0 0 24 24"
		fill={isFilled ? color : "none"}
		stroke={color}
		strokeWidth={strokeWidth}
		strokeLinecap="round"
		strokeLinejoin="round"
		style={{ flexShrink: 0, display: "block" }}
		aria-hidden
		data-testid={testID}
	>
		<path d={path} />
	</svg>
);
