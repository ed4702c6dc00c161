// Builds the browser edition for production:  node scripts/build-web.mjs [FOLDER]
import { readdirSync, readFileSync, writeFileSync } from "node:fs";
import { join, resolve } from "node:path";
import { bundler, bundlerSettings, endOnSignal, giveUp, launch } from "./lib/processes.mjs";
import { licences } from "./phone/licences.js";

/** The faces of the first screen, by the end of their file names. */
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

/** More than this of the shared script, and a screen waits for the whole of it instead. */
const CARRIED = 60_000;
/** The sign-in form waits for nothing that only the screens behind it need. */
const isSignInForm = (script) => script.includes('"LoginEmail"');

/** A script's modules by id, each with its code and what it requires; nothing when it can't be read. */
function modulesOf(script) {
	const modules = script.split(/^(?=__d\()/m).filter((code) => code.startsWith("__d("));
	const read = modules.map((code) => {
		const end = code.match(/\},(\d+),(\[[\d,]*\]|\{.*\})\);?\s*$/);
		return end && [end[1], { code, requires: end[2].match(/\b\d+\b/g) ?? [] }];
	});
	return read.every(Boolean) ? new Map(read) : undefined;
}

/** All modules of the shared script that a screen's own ones need, also by way of each other. */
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
 * Where a module is imported that stands in the shared script itself, the bundler gives no address: the
 * script was to run before all others. Now such an import fetches it.
 */
const addressShared = (script, shared, address) =>
	script.replace(/(?<=\},\d+,)\{"0":.*\}(?=\);?$)/gm, (list) => {
		const needs = JSON.parse(list);
		for (const id of Object.values(needs))
			if (needs.paths && shared.has(String(id))) needs.paths[id] ??= address;
		return JSON.stringify(needs);
	});

/**
 * What two lazily loaded screens share lands in a file that the page would run before the first
 * screen. Now the page only fetches it ahead, and the app runs it before the first screen that needs
 * it (`loadSharedScriptFirst`). A screen that needs little of it carries that itself: a module that is
 * there twice counts once. `data-not-for` names the scripts that can do without the file.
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

/** A browser reads the pieces of a script side by side, each as long as this at least. */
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
 * When a script first asks for a language, the time zone or what is stored, a browser takes a tenth of the
 * whole start to load what it knows of them. Now it does so while the app's script is still on its way:
 * the longest at once, since it takes three times as long beside the reading of that script.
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
		// Where screen readers look for what isn't a dialog.
		.replace('<div id="root">', '<div id="root" role="main">');
	// Below the script's own tags: the browser begins to read the script when it comes to them.
	const ahead = page.replace("</body>", `${askSoon}</body>`);
	writeFileSync(file, ahead.replace("</head>", `${fonts.join("")}${askAtOnce}</head>`));
}

if (import.meta.url === `file://${process.argv[1]}`) {
	endOnSignal();
	await buildWeb(resolve(process.argv[2] ?? "dist")).catch((error) => giveUp(error.message));
}
