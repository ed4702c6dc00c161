import type { CameraDevice } from "@/platform/camera";

export type ZoomLimits = Pick<CameraDevice, "minZoom" | "neutralZoom" | "maxZoom">;
type ZoomButtonName = "lowest" | "oneTimes" | "nextStepUp";

/** The highest zoom that a button offers. A pinch can go beyond it. */
const MAX_BUTTON_ZOOM = 5;

/** Formats a zoom factor as ".5", "1", "2.5" or "12". */
export function zoomLabel(factor: number): string {
	if (factor >= 10) return factor.toFixed(0);
	const text = factor.toFixed(1);
	return factor < 1 ? text.replace(/^0/, "") : text.replace(/\.0$/, "");
}

/** A camera's zoom buttons, each with its zoom factor; empty if it can't zoom. */
export function getZoomButtons({ minZoom, neutralZoom, maxZoom }: ZoomLimits) {
	const buttons: { name: ZoomButtonName; zoom: number }[] = [];
	if (minZoom && minZoom !== neutralZoom) buttons.push({ name: "lowest", zoom: minZoom });
	buttons.push({ name: "oneTimes", zoom: neutralZoom });
	if (maxZoom && maxZoom !== neutralZoom)
		buttons.push({
			name: "nextStepUp",
			zoom: Math.min(maxZoom, neutralZoom * MAX_BUTTON_ZOOM),
		});
	return buttons.length > 1 ? buttons : [];
}

/** The active button: the last one whose zoom factor has been reached. */
export function activeBubble(zoom: number, limits: ZoomLimits): ZoomButtonName | undefined {
	const buttons = getZoomButtons(limits);
	const reachedButton = buttons.findLast((button) => zoom >= button.zoom);
	return (reachedButton ?? buttons[0])?.name;
}
