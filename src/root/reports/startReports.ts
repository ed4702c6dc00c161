import { telemetry } from "@/platform/telemetry";
import { readEarlyCrash, storeEarlyCrashes } from "@/platform/telemetry/earlyCrash";
import { waitUntilStarted } from "@/utils/idle";

/**
 * Starts the reporting services, also when the phone runs the script without a screen. Their code is as large as the
 * first screen's, so they load after it. After a crash that couldn't be reported, they load at once.
 */
export function startReports(): void {
	const previousCrash = readEarlyCrash();
	if (previousCrash) telemetry.error(previousCrash.error, { endedTheAppAt: previousCrash.at });
	const startServicesWhenIdle = async () => {
		if (!previousCrash) await waitUntilStarted();
		const [{ startServices }, { monitoredApp }] = await Promise.all([
			import("@/platform/telemetry/services"),
			import("./monitoredApp"),
		]);
		await startServices(monitoredApp);
	};
	const servicesStart = startServicesWhenIdle();
	storeEarlyCrashes(servicesStart, previousCrash);
}
