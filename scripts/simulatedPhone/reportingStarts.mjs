// Starts that check which service gets which reports: errors, logs and analytics.
import { setTimeout as sleep } from "node:timers/promises";

/** The build settings that switch on each service. */
const serviceSettings = {
	Sentry: { SENTRY_DSN: "https://key@sentry.example/1" },
	Datadog: { DATADOG_TOKEN: "token", DATADOG_APP_ID: "app", DATADOG_RECORDING: "true" },
	Firebase: { FIREBASE_ANDROID_FILE: "there.json", FIREBASE_IOS_FILE: "there.plist" },
	Amplitude: { AMPLITUDE_KEY: "key" },
};

/** Switches off all services, whatever the developer's own settings are. */
const emptySettings = Object.fromEntries(
	Object.values(serviceSettings).flatMap((settings) =>
		Object.keys(settings).map((name) => [name, ""]),
	),
);

/** What each service has to report once if it is switched on, and the native call by which it does so. */
const expectedReports = {
	Sentry: {
		"a crash": /^RNSentry\.captureEnvelope (?=.*"level":"fatal").*Crashed/s,
		"an error": /^RNSentry\.captureEnvelope .*"type":"RangeError","value":"Refused/s,
		"a screen": /^RNSentry\.addBreadcrumb .*"navigation","message":"Login"/,
		"a screen's loading time": /^RNSentry\.captureEnvelope .*"transaction":"NavigationContainer"/s,
	},
	Datadog: {
		"a crash": /^DdRum\.addError .*Crashed.*"_dd.error.is_crash":true/s,
		"an error": /^DdLogs\.errorWithError .*Refused/s,
		"a log line": /^DdLogs\.info .*"startup_timing_total_tti_ms"/,
		"a press": /^DdRum\.addAction /,
		"a screen": /^DdRum\.startView .*"Login"/,
		"a screen that mustn't be recorded": /^DdSessionReplay\.stopRecording /,
	},
	Firebase: {
		"a screen": /^NativeRNFBTurboAnalytics\.logEvent \["screen_view".*"Login"/,
		"an event": /^NativeRNFBTurboAnalytics\.logEvent \["viewed_page".*Viewed Login/,
		"the required update, which its remote configuration demands":
			/(showAlert|alertWithArgs) .*"Update Required"/,
	},
	Amplitude: {
		"an event": /^Amplitude .*"event_type":"viewed_page".*Viewed Login/,
	},
};

/** Native modules whose arguments leave the app: those of the services, and of the phone's alerts. */
const REPORTING_CALL =
	/^(RNSentry|Dd\w+|NativeRNFB\w+|Amplitude\w*|DialogManagerAndroid|AlertManager)\./;

/** A value that no service may get. */
const SECRET = "s3cret";

function describeCall({ name, args }) {
	const isEncoded = name === "RNSentry.captureEnvelope";
	const content = isEncoded ? Buffer.from(args[0], "base64") : JSON.stringify(args);
	return `${name} ${content}`;
}

/** Everything that the services and the phone's alerts got, as text. */
function reportsOf({ calls, sentBodies }) {
	const callReports = calls.filter(({ name }) => REPORTING_CALL.test(name)).map(describeCall);
	const amplitudeEvents = sentBodies
		.filter((body) => body.startsWith('{"api_key"'))
		.flatMap((body) => JSON.parse(body).events);
	// Amplitude's library sends events again if there is no response, so each id counts once.
	const amplitudeReports = new Map(
		amplitudeEvents.map((event) => [event.insert_id, `Amplitude ${JSON.stringify(event)}`]),
	);
	return [...callReports, ...amplitudeReports.values()];
}

/** Lists the reports that are missing, doubled, or made by a service that is switched off. */
function findWrongReports(reports, activeServices) {
	return Object.entries(expectedReports).flatMap(([service, patterns]) => {
		const expectedCount = activeServices.includes(service) ? 1 : 0;
		return Object.entries(patterns).flatMap(([event, pattern]) => {
			const count = reports.filter((report) => pattern.test(report)).length;
			if (count === expectedCount) return [];
			return [`${service} reports ${event} ${count} times, not ${expectedCount}`];
		});
	});
}

async function causeReports(phone) {
	// The services start after the first screen.
	await sleep(2000);
	const address = `https://brisko.example/api?q=${SECRET}`;
	phone.runCode(`TESSALINE_ENV.config.errorNotifier(new RangeError("Refused by ${address}"), {})`);
	phone.press("Log In");
	await sleep(1500);
	phone.crash(`Object.assign(new Error("Crashed at ${address}"), { answer: "${SECRET}" })`);
}

/** Some services wait up to eight seconds for a better connection. */
const MAX_REPORT_CHECKS = 16;

/** Starts a build with the settings of only these services. */
const startWithServices = (...services) => ({
	isReady: (texts) => texts.includes("Log In"),
	isOnline: true,
	buildSettings: Object.assign({}, emptySettings, ...services.map((name) => serviceSettings[name])),
	remoteConfiguration: { forceUpgrade: "true" },
	async interact(phone) {
		await causeReports(phone);
		let reports = [];
		let wrongReports = [];
		for (let check = 0; check < MAX_REPORT_CHECKS; check++) {
			await sleep(500);
			reports = reportsOf(phone);
			wrongReports = findWrongReports(reports, services);
			if (!wrongReports.length) break;
		}
		const leaks = reports.filter((report) => report.includes(SECRET));
		const faults = [...wrongReports, ...leaks];
		if (faults.length) throw new Error(faults.join("\n"));
	},
});

/** The error that ended the app the last time, as the app stores it. */
const lastError = {
	lastWords: JSON.stringify({ error: { name: "Error", message: "Ended" }, at: "2026" }),
};

export const reportingStarts = {
	"with every reporting service": startWithServices(...Object.keys(serviceSettings)),
	"with Sentry and Amplitude": startWithServices("Sentry", "Amplitude"),
	"with Datadog and Firebase": startWithServices("Datadog", "Firebase"),
	"with no reporting service": startWithServices(),
	"in the background, after an error that ended it before it was reported": {
		isOnline: true,
		buildSettings: { ...emptySettings, ...serviceSettings.Sentry },
		storedValues: lastError,
		async interact(phone) {
			await sleep(1000);
			const reports = reportsOf(phone).filter((report) =>
				/captureEnvelope .*"Ended"/s.test(report),
			);
			if (reports.length !== 1 || phone.storedValues.has("lastWords"))
				throw new Error(`The app reports ${reports.length} times which error had ended it`);
		},
	},
};
