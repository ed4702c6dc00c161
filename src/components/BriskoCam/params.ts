/*
 * Adds the camera route, with its required options, to `RouteParams`.
 */
import type { CameraOptions } from "./types";

declare module "@/navigation/routes/params" {
	interface RouteParams {
		BriskoCam: { options: CameraOptions };
	}
}
