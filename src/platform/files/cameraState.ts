import { kv } from "../kv";

const CAMERA_OPEN_KEY = "cameraIsOpen";

/** Whether the camera is open, or was when the app ended. */
export const isCameraOpen = (): boolean => Boolean(kv.read(CAMERA_OPEN_KEY));

export function setCameraOpen(isOpen: boolean): void {
	if (isOpen) kv.write(CAMERA_OPEN_KEY, "true");
	else kv.remove(CAMERA_OPEN_KEY);
}
