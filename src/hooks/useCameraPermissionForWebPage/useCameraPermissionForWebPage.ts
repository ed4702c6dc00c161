import { useEffect } from "react";
import { device } from "@/platform/device";
import { recordError } from "@/utils/logging";
import { checkAndRequestCameraPermissions } from "@/utils/permissions";

/** For a screen whose web page asks for photos: on Android, the page only offers the camera if the app may use it. */
export const useCameraPermissionForWebPage = () =>
	useEffect(() => {
		if (device.system() === "android") checkAndRequestCameraPermissions().catch(recordError);
	}, []);
