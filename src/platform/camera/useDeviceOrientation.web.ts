import { useEffect, useState } from "react";
import { outside } from "../outside";
import type { DeviceOrientation } from "./types";

declare module "../outside" {
	interface Events {
		"phone turned": DeviceOrientation;
	}
}

export function useDeviceOrientation(): DeviceOrientation {
	const [orientation, setOrientation] = useState<DeviceOrientation>("portrait");
	useEffect(() => outside.listen("phone turned", setOrientation), []);
	return orientation;
}
