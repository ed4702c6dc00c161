/** The build settings that switch on each service. */
const settings = {
	Sentry: { SENTRY_DSN: "https://key@sentry.example/1" },
	Datadog: { DATADOG_TOKEN: "token", DATADOG_APP_ID: "app", DATADOG_RECORDING: "true" },
	Firebase: { FIREBASE_ANDROID_FILE: "there.json", FIREBASE_IOS_FILE: "there.plist" },
	Amplitude: { AMPLITUDE_KEY: "key" },
};

/** Switches off all services, whatever the developer's own settings are. */
const nothing = Object.fromEntries(
	Object.values(settings).flatMap((one) => Object.keys(one).map((name) => [name, ""])),
);

/** What happens, which service has to receive it, and by which native call. */
const expected = [
	["a crash", "Sentry", /^RNSentry\.captureEnvelope (?=.*"level":"fatal").*Crashed/s],
	["a crash", "Datadog", /^DdRum\.addError .*Crashed.*"_dd.error.is_crash":true/s],
	["an error", "Sentry", /^RNSentry\.captureEnvelope .*"type":"RangeError","value":"Refused/s],
	["an error", "Datadog", /^DdLogs\.errorWithError .*Refused/s],
	["a log line", "Datadog", /^DdLogs\.info .*"startup_timing_total_tti_ms"/],
	["a press", "Datadog", /^DdRum\.addAction /],
	["a screen", "Sentry", /^RNSentry\.addBreadcrumb .*"navigation","message":"Login"/],
	[
		"how long a screen took",
		"Sentry",
		/^RNSentry\.captureEnvelope .*"transaction":"NavigationContainer"/s,
	],
	["a screen", "Datadog", /^DdRum\.startView .*"Login"/],
	["a screen", "Firebase", /^NativeRNFBTurboAnalytics\.logEvent \["screen_view".*"Login"/],
	["an event", "Firebase", /^NativeRNFBTurboAnalytics\.logEvent \["viewed_page".*Viewed Login/],
	["a marked event", "Amplitude", /^Amplitude .*"event_type":"viewed_page".*Viewed Login/],
	["an order from afar", "Firebase", /(showAlert|alertWithArgs) .*"Update Required"/],
	["a private screen", "Datadog", /^DdSessionReplay\.stopRecording /],
];

const SECRET = "s3cret";
const pause = (milliseconds) => new Promise((go) => setTimeout(go, milliseconds));

const OF_SERVICES =
	/^(RNSentry|Dd\w+|NativeRNFB\w+|Amplitude\w*|DialogManagerAndroid|AlertManager)\./;

/** Everything passed to the services and to the phone's alerts, as text. */
function leaving({ told, sent }) {
	const calls = told
		.filter(({ call }) => OF_SERVICES.test(call))
		.map(({ call, given }) =>
			call === "RNSentry.captureEnvelope"
				? `${call} ${Buffer.from(given[0], "base64")}`
				: `${call} ${JSON.stringify(given)}`,
		);
	// Amplitude's library sends events again if there is no response, so each id counts once.
	const events = sent
		.filter((body) => body.startsWith('{"api_key"'))
		.flatMap((body) => JSON.parse(body).events)
		.map((event) => [event.insert_id, `Amplitude ${JSON.stringify(event)}`]);
	return [...calls, ...new Map(events).values()];
}

async function happen(phone) {
	// The services start after the first screen.
	await pause(2000);
	const address = `https://brisko.example/api?q=${SECRET}`;
	phone.run(`TESSALINE_ENV.config.errorNotifier(new RangeError("Refused by ${address}"), {})`);
	phone.press("Log In");
	await pause(1500);
	phone.crash(`Object.assign(new Error("Crashed at ${address}"), { answer: "${SECRET}" })`);
}

/** Starts a build with the settings of only these services. */
const startWith = (...services) => ({
	isDone: (texts) => texts.includes("Log In"),
	isOnline: true,
	settings: Object.assign({}, nothing, ...services.map((name) => settings[name])),
	setFromAfar: { forceUpgrade: "true" },
	async play(phone) {
		await happen(phone);
		let left = [];
		const wrong = () =>
			expected.flatMap(([what, service, call]) => {
				const times = left.filter((text) => call.test(text)).length;
				const isRight = times === (services.includes(service) ? 1 : 0);
				return isRight ? [] : `${service} hears ${times} times of ${what}`;
			});
		// Some services wait for a better connection.
		for (let turn = 0; turn < 16 && (turn === 0 || wrong().length); turn++) {
			await pause(500);
			left = leaving(phone);
		}
		const told = [...wrong(), ...left.filter((text) => text.includes(SECRET))];
		if (told.length) throw new Error(told.join("\n"));
	},
});

const lastWords = JSON.stringify({ error: { name: "Error", message: "Ended" }, at: "2026" });

export const reportedStarts = {
	"with every service behind the reports": startWith(...Object.keys(settings)),
	"with Sentry and Amplitude": startWith("Sentry", "Amplitude"),
	"with Datadog and Firebase": startWith("Datadog", "Firebase"),
	"with no service behind the reports": startWith(),
	"in the background, after an error that ended it before anybody was told": {
		isOnline: true,
		settings: { ...nothing, ...settings.Sentry },
		stored: { lastWords },
		async play(phone) {
			await pause(1000);
			const told = leaving(phone).filter((text) => /captureEnvelope .*"Ended"/s.test(text));
			if (told.length !== 1 || phone.rows.has("lastWords"))
				throw new Error(`It reports ${told.length} times what has ended it`);
		},
	},
};
