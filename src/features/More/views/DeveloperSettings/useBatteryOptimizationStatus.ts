import { useEffect, useState } from "react";
import { permissions } from "@/platform/permissions";
import { recordError } from "@/utils/logging";

/** Whether the app is exempt from the phone's battery optimization. */
export function useBatteryOptimizationStatus(): boolean {
	const [isExempt, setIsExempt] = useState(false);
	useEffect(() => {
		permissions.isIgnoringBatteryOptimization().then(setIsExempt, recordError);
	}, []);
	return isExempt;
}
