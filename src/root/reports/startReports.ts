import { telemetry } from "@/platform/telemetry";
import { keepLastWords, readLastWords } from "@/platform/telemetry/lastWords";
import { afterStart } from "@/utils/idle";

/**
 * Starts the reporting services, also when the phone runs the script without a screen. Their code is as large as the
 * first screen's, so they load after it. After a crash that couldn't be reported, they load at once.
 */
export function startReports(): void {
	const last = readLastWords();
	if (last) telemetry.error(last.error, { endedTheAppAt: last.at });
	const start = async () => {
		if (!last) await afterStart();
		const [{ startServices }, { watchedApp }] = await Promise.all([
			import("@/platform/telemetry/services"),
			import("./watchedApp"),
		]);
		await startServices(watchedApp);
	};
	keepLastWords(start(), last);
}
