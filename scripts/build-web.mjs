// Builds the browser edition for production:  node scripts/build-web.mjs [FOLDER]
import { readdirSync, readFileSync, writeFileSync } from "node:fs";
import { join, resolve } from "node:path";
import { installPackages } from "./lib/packages.mjs";
import {
	bundler,
	bundlerSettings,
	endOnSignal,
	giveUp,
	isStarted,
	launch,
} from "./lib/processes.mjs";
import { licences } from "./phone/licences.js";

/** The font faces of the first screen, by the end of their file names. */
const firstFaces = ["400Regular", "600SemiBold", "700Bold", "800ExtraBold"];

export async function buildWeb(folder) {
	const { ok, output } = await launch(
		"node",
		[bundler, "export", "--platform", "web", "--output-dir", folder],
		{ env: bundlerSettings() },
	).ended;
	if (!ok) throw new Error(`${output}\nThe browser edition could not be built.`);
	tunePage(folder);
	writeFileSync(join(folder, "licences.txt"), licences());
}

/**
 * How many characters of the shared script a screen's own script may copy. A screen that needs more loads the
 * whole shared script.
 */
const CARRIED = 60_000;
/** The sign-in form always gets copies, so that it doesn't wait for code of the screens behind it. */
const isSignInForm = (script) => script.includes('"LoginEmail"');

/**
 * A script's modules by id, each with its code and the ids that it requires; undefined if the script can't be
 * parsed.
 */
function modulesOf(script) {
	const modules = script.split(/^(?=__d\()/m).filter((code) => code.startsWith("__d("));
	const read = modules.map((code) => {
		const end = code.match(/\},(\d+),(\[[\d,]*\]|\{.*\})\);?\s*$/);
		return end && [end[1], { code, requires: end[2].match(/\b\d+\b/g) ?? [] }];
	});
	return read.every(Boolean) ? new Map(read) : undefined;
}

/** All modules of the shared script that a screen's own modules need, directly or indirectly. */
function neededBy(own, shared) {
	const needed = new Map();
	const add = ({ requires }) => {
		for (const id of requires) {
			const module = shared.get(id);
			if (!module || needed.has(id)) continue;
			needed.set(id, module);
			add(module);
		}
	};
	own.forEach(add);
	return [...needed.values()];
}

/**
 * The bundler gives no address for a lazy import of a module in the shared script, since that script was meant
 * to run first. This adds the address, so that such an import loads the script.
 */
const addressShared = (script, shared, address) =>
	script.replace(/(?<=\},\d+,)\{"0":.*\}(?=\);?$)/gm, (list) => {
		const needs = JSON.parse(list);
		for (const id of Object.values(needs))
			if (needs.paths && shared.has(String(id))) needs.paths[id] ??= address;
		return JSON.stringify(needs);
	});

/**
 * The bundler puts the modules that lazily loaded screens share into one file, which the page would run before
 * the first screen. Here the page only prefetches that file, and the app runs it before the first screen that
 * needs it (`loadSharedScriptFirst`). A screen that needs little of it gets copies in its own script; a module
 * that is defined twice still runs once. `data-not-for` lists the scripts that don't need the file.
 */
function holdBackShared(page, folder) {
	return page.replace(
		/<script src="([^"]*)(__common-[^"]*)"[^>]*><\/script>/,
		(_, place, sharedFile) => {
			const scripts = join(folder, place);
			const read = (file) => readFileSync(join(scripts, file), "utf8");
			const shared = modulesOf(read(sharedFile));
			const others = readdirSync(scripts).filter((file) => {
				const script = file.endsWith(".js") && file !== sharedFile && read(file);
				const own = shared && script && modulesOf(script);
				if (!own) return false;
				const needed = neededBy(own, shared).map(({ code }) => code.trimEnd());
				if (needed.join("").length > CARRIED && !isSignInForm(script)) return false;
				if (needed.length) writeFileSync(join(scripts, file), [...needed, script].join("\n"));
				return true;
			});
			for (const file of shared ? readdirSync(scripts) : []) {
				const script = file.endsWith(".js") && read(file);
				const addressed = script && addressShared(script, shared, place + sharedFile);
				if (addressed !== script) writeFileSync(join(scripts, file), addressed);
			}
			const hashes = [...others, sharedFile].map((file) => file.match(/(\w{8})\.js$/)?.[1]);
			return `<link rel="prefetch" as="script" data-shared data-not-for="${hashes.join(" ")}" href="${place}${sharedFile}">`;
		},
	);
}

/** The minimum length of a piece. Browsers parse the pieces of a script in parallel. */
const PIECE = 300_000;

/** Cuts the app's script between its modules. The last piece keeps the name, and starts the app. */
function cutAppScript(page, folder) {
	return page.replace(
		/<script src="([^"]*\/)(index-[^"]*)"[^>]*><\/script>/,
		(tag, place, file) => {
			const modules = readFileSync(join(folder, place, file), "utf8").split(/^(?=__d\()/m);
			const pieces = [""];
			for (const module of modules) {
				if (pieces.at(-1).length > PIECE) pieces.push("");
				pieces.push(pieces.pop() + module);
			}
			const last = pieces.pop();
			writeFileSync(join(folder, place, file), last);
			const tags = pieces.map((piece, number) => {
				const name = `piece-${number}-${file}`;
				writeFileSync(join(folder, place, name), piece);
				return tag.replace(file, name);
			});
			return [...tags, tag].join("");
		},
	);
}

/**
 * At the first use of a language, the time zone or the storage, a browser loads data, which takes a tenth of
 * the whole start. These calls trigger that while the app's script is still loading. The slowest one runs
 * first, since it takes three times as long while that script is being parsed.
 */
const askAtOnce = "<script>Intl.NumberFormat.supportedLocalesOf('en')</script>";
const askSoon = ["Intl.DateTimeFormat().resolvedOptions()", "localStorage.length"]
	.map((question) => `<script>setTimeout(() => ${question})</script>`)
	.join("");

function tunePage(folder) {
	const file = join(folder, "index.html");
	const fonts = readdirSync(folder, { recursive: true })
		.filter((name) => firstFaces.some((face) => new RegExp(`_${face}\\.\\w+\\.ttf$`).test(name)))
		.map((name) => `<link rel="preload" as="font" type="font/ttf" crossorigin href="/${name}">`);
	const page = cutAppScript(holdBackShared(readFileSync(file, "utf8"), folder), folder)
		// The main landmark, where screen readers look for content outside dialogs.
		.replace('<div id="root">', '<div id="root" role="main">');
	// Placed after the script tags, since the browser starts to load the script when it reaches them.
	const ahead = page.replace("</body>", `${askSoon}</body>`);
	writeFileSync(file, ahead.replace("</head>", `${fonts.join("")}${askAtOnce}</head>`));
}

if (isStarted(import.meta)) {
	endOnSignal();
	await installPackages();
	await buildWeb(resolve(process.argv[2] ?? "dist")).catch((error) => giveUp(error.message));
}
