import type { CameraDevice } from "@/platform/camera";

export type ZoomLimits = Pick<CameraDevice, "minZoom" | "neutralZoom" | "maxZoom">;
type Bubble = "lowest" | "oneTimes" | "nextStepUp";

/** People are offered no more by a button; a pinch goes on. */
const MOST_STEP_UP = 5;

/** ".5", "1", "2.5", "12" */
export function zoomLabel(factor: number): string {
	if (factor >= 10) return factor.toFixed(0);
	const text = factor.toFixed(1);
	return factor < 1 ? text.replace(/^0/, "") : text.replace(/\.0$/, "");
}

/** The buttons of a camera, with the zoom that each leads to; none where it can't zoom. */
export function zoomBubbles({ minZoom, neutralZoom, maxZoom }: ZoomLimits) {
	const bubbles: { bubble: Bubble; zoom: number }[] = [];
	if (minZoom && minZoom !== neutralZoom) bubbles.push({ bubble: "lowest", zoom: minZoom });
	bubbles.push({ bubble: "oneTimes", zoom: neutralZoom });
	if (maxZoom && maxZoom !== neutralZoom)
		bubbles.push({
			bubble: "nextStepUp",
			zoom: Math.min(maxZoom, neutralZoom * MOST_STEP_UP),
		});
	return bubbles.length > 1 ? bubbles : [];
}

/** The last button whose zoom has been reached. */
export const activeBubble = (zoom: number, limits: ZoomLimits): Bubble | undefined =>
	(zoomBubbles(limits).findLast((one) => zoom >= one.zoom) ?? zoomBubbles(limits)[0])?.bubble;
