import { kv } from "../kv";

const CAMERA_IS_OPEN = "cameraIsOpen";

/** Whether the camera is open, or was when the app ended. */
export const isCameraOpen = (): boolean => Boolean(kv.read(CAMERA_IS_OPEN));

export function noteCamera(isOpen: boolean): void {
	if (isOpen) kv.write(CAMERA_IS_OPEN, "true");
	else kv.remove(CAMERA_IS_OPEN);
}
