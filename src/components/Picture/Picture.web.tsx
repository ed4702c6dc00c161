import type { PictureProps } from "./Picture.types";
import { usePaint } from "./usePaint";

/** Browsers draw it without a library. */
export function Picture({
	shapes,
	grid: [gridWidth, gridHeight],
	width,
	height,
	stretched = false,
	accessibilityLabel,
	testID,
}: PictureProps) {
	const paint = usePaint();
	return (
		<svg
			width={width}
			height={height}
			viewBox={`0 0 ${gridWidth} ${gridHeight}`}
			preserveAspectRatio={stretched ? "none" : "xMidYMid meet"}
			style={{ flexShrink: 0, display: "block" }}
			data-testid={testID}
			role={accessibilityLabel ? "img" : undefined}
			aria-label={accessibilityLabel}
			aria-hidden={!accessibilityLabel}
		>
			{shapes.map((shape, index) => (
				<path key={index} d={shape.path} {...paint(shape)} />
			))}
		</svg>
	);
}
