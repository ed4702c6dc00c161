import { telemetry } from "@/platform/telemetry";
import { keepLastWords, readLastWords } from "@/platform/telemetry/lastWords";
import { afterStart } from "@/utils/idle";

/**
 * Starts the services behind the reports, also where the phone runs the script without a screen. Together they are as
 * large as what the first screen needs, so that comes first, unless the app has failed so early that nobody was told.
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
