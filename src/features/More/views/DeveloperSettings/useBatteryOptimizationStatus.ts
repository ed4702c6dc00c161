import { useEffect, useState } from "react";
import { permissions } from "@/platform/permissions";
import { recordError } from "@/utils/logging";

/** Whether the phone lets the app work while it saves its battery. */
export function useBatteryOptimizationStatus(): boolean {
	const [isIgnoring, setIsIgnoring] = useState(false);
	useEffect(() => {
		permissions.isIgnoringBatteryOptimization().then(setIsIgnoring, recordError);
	}, []);
	return isIgnoring;
}
