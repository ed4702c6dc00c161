// Measures the production build in Chromium, at full speed and with the processor slowed four times.
//   DIST=FOLDER PHONE_DIST=FOLDER npm run bench      uses existing builds
import { buildPhones, bytecodeSize } from "./build-phone.mjs";
import { startApp } from "./lib/app.mjs";
import { provideBrowser } from "./lib/browser.mjs";
import { installPackages } from "./lib/packages.mjs";
import { endOnSignal, giveUp, launch, temporaryFolder } from "./lib/processes.mjs";
import { firstScriptParts } from "./lib/scriptParts.mjs";

/** Limits at full speed. Above these, users on the road have to wait, or an old phone ends the app. */
const limits = {
	...{ weakTabs: 1000, weakDay: 3000, firstWeakDay: 3000 },
	...{ script: 532_000, memory: 30e6 },
};
/**
 * Limits for a large business: its work as a multiple of the sample's, the bytes in memory, and the bytes
 * received for changes by others.
 */
const largeLimits = { work: 4.5, memory: 65e6, changes: 1_500_000 };
/** How many of the script's libraries and folders are listed. */
const NAMED_PARTS = 20;

const kilobytes = (bytes) => `${(bytes / 1000).toFixed(0)} kB`;
const megabytes = (bytes) => `${(bytes / 1e6).toFixed(1)} MB`;
const milliseconds = (time) => `${time.toFixed(0)} ms`;

const figures = {
	script: ["Script, gzipped", "address entered", "first screen shown", kilobytes],
	signInForm: [
		"Sign-in form",
		"address entered",
		"e-mail can be typed, without the pause before the press",
		milliseconds,
	],
	firstScreen: ["First signed-in screen", "address entered", "tabs can be tapped", milliseconds],
	weakTabs: [
		"Tabs on a weak line (300 ms, 50 kB/s)",
		"address entered",
		"tabs can be tapped",
		milliseconds,
	],
	weakDay: ["The day's work on it", "the same", "the first appointment shown", milliseconds],
	firstWeakTabs: [
		"Tabs on it on a phone that keeps nothing yet",
		"the same",
		"tabs can be tapped",
		milliseconds,
	],
	firstWeakDay: ["The day's work on that one", "the same", "as above", milliseconds],
	list: ["List of 1,000 rows", "tap", "first rows shown", milliseconds],
	block: [
		"Longest block of the main thread",
		"the same tap",
		"a second after the first rows",
		(time) => (time ? milliseconds(time) : "under 50 ms"),
	],
	client: ["Known client with 300 properties", "tap", "balance shown", milliseconds],
	clientBlock: [
		"Longest block of the main thread",
		"the same tap",
		"a second after, the client fetched anew",
		(time) => (time ? milliseconds(time) : "under 50 ms"),
	],
	sent: ["Sent to the service", "address entered", "all of Home there", kilobytes],
	received: ["Received from it, unpacked", "the same", "the same", kilobytes],
	changes: [
		"Received for ten changes of the schedule",
		"behind More",
		"three seconds later",
		kilobytes,
	],
	memory: ["Script memory", "an empty page", "that list shown, garbage collected", megabytes],
};

/** In the sample and in a business with 300 people and 400 visits a day, with the processor slowed four times. */
const dayFigures = {
	work: ["Everybody's day opened: time of the main thread", milliseconds],
	block: ["… its longest block", milliseconds],
	memory: ["… script memory", megabytes],
	fetched: ["… received", kilobytes],
	changes: ["Received for ten changes by others in seven seconds, that day in front", kilobytes],
	homeChanges: ["Received for twenty, Home in front", kilobytes],
};

function printDays([sample, large]) {
	console.log(
		"\nThe same in the sample business, and in one with 300 people and 400 visits a day:\n",
	);
	for (const [key, [name, written]] of Object.entries(dayFigures)) {
		if (![sample[key], large[key]].every(Number.isFinite)) giveUp(`${name}: not measured`);
		console.log(`${name}: ${written(sample[key])}, ${written(large[key])}`);
	}
}

function checkDays([sample, large]) {
	const times = large.work / sample.work;
	if (times > largeLimits.work)
		giveUp(
			`\nEverybody's day takes ${times.toFixed(1)} times the sample's work in a large business: ${largeLimits.work} at most.`,
		);
	for (const key of ["memory", "changes"]) {
		const [name, written] = dayFigures[key];
		if (large[key] > largeLimits[key])
			giveUp(`\nIn a large business: ${name}: ${written(largeLimits[key])} at most.`);
	}
}

async function androidSize() {
	const { PHONE_DIST } = process.env;
	if (PHONE_DIST) return bytecodeSize(PHONE_DIST, "android");
	const folder = temporaryFolder("phone");
	await buildPhones(folder, ["android"]);
	return bytecodeSize(folder, "android");
}

async function measure() {
	const { DIST } = process.env;
	const { app, service, end } = await startApp(DIST ? ["--dist", DIST, "--no-build"] : []);
	const { ok, output } = await launch("node", ["--import", "tsx", "e2e/measure.ts"], {
		env: { APP: app, SERVICE: service, CHROMIUM: await provideBrowser() },
	}).ended;
	await end();
	if (!ok) throw new Error(output);
	return JSON.parse(output.split("\n").at(-1));
}

endOnSignal();
await installPackages();
try {
	const android = await androidSize();
	const { speeds, days } = await measure();
	const [full, slowed] = speeds;
	console.log("At full speed, and with the processor slowed four times:\n");
	for (const [key, [name, start, end, written]] of Object.entries(figures)) {
		const values = [full, slowed].map((measured) => measured[key]);
		if (!values.every(Number.isFinite)) giveUp(`${name}: not measured`);
		const text = [...new Set(values.map(written))].join(", ");
		console.log(`${name} (from: ${start}; to: ${end}): ${text}`);
	}
	console.log(`Android bytecode (the file that the phone loads): ${android}`);
	printDays(days);
	console.log(
		"\nThe largest libraries and folders of the app's first script, each gzipped by itself:",
	);
	for (const [part, size] of (await firstScriptParts()).slice(0, NAMED_PARTS))
		console.log(`${part}: ${(size / 1000).toFixed(1)} kB`);
	for (const [key, limit] of Object.entries(limits)) {
		const [name, , , written] = figures[key];
		if (full[key] > limit) giveUp(`\n${name}: ${written(limit)} at most.`);
	}
	checkDays(days);
} catch (error) {
	giveUp(error.message);
}
