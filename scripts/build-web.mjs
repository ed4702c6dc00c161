// Builds the browser edition for production:  node scripts/build-web.mjs [FOLDER]
import { readdirSync, readFileSync, writeFileSync } from "node:fs";
import { join, resolve } from "node:path";
import { bundler, bundlerSettings, endOnSignal, giveUp, launch } from "./lib/processes.mjs";

/** The faces of the first screen, by the end of their file names. */
const firstFaces = ["400Regular", "700Bold", "800ExtraBold"];

export async function buildWeb(folder) {
	const { ok, output } = await launch(
		"node",
		[bundler, "export", "--platform", "web", "--output-dir", folder],
		{ env: bundlerSettings() },
	).ended;
	if (!ok) throw new Error(`${output}\nThe browser edition could not be built.`);
	tunePage(folder);
}

/** Which modules a script defines and which they require; nothing when it can't be read. */
function modulesOf(script) {
	const ends = [...script.matchAll(/\},(\d+),(\[[\d,]*\]|\{.*\})\);?$/gm)];
	if (ends.length !== script.match(/^__d\(/gm)?.length) return undefined;
	return {
		defined: new Set(ends.map(([, id]) => id)),
		required: ends.flatMap(([, , dependencies]) => dependencies.match(/\b\d+\b/g) ?? []),
	};
}

/**
 * What two lazily loaded screens share lands in a file that the page would run before the first
 * screen. Now the page only fetches it ahead, and the app runs it before the first screen that needs
 * it (`loadSharedScriptFirst`). `data-not-for` names the scripts that need nothing of it.
 */
function holdBackShared(page, folder) {
	return page.replace(
		/<script src="([^"]*)(__common-[^"]*)"[^>]*><\/script>/,
		(_, place, shared) => {
			const scripts = join(folder, place);
			const read = (file) => modulesOf(readFileSync(join(scripts, file), "utf8"));
			const { defined } = read(shared) ?? {};
			const others = readdirSync(scripts).filter((file) => {
				const required = defined && file.endsWith(".js") && read(file)?.required;
				return required && !required.some((id) => defined.has(id));
			});
			const hashes = others.map((file) => file.match(/(\w{8})\.js$/)?.[1]);
			return `<link rel="prefetch" as="script" data-shared data-not-for="${hashes.join(" ")}" href="${place}${shared}">`;
		},
	);
}

function tunePage(folder) {
	const file = join(folder, "index.html");
	const fonts = readdirSync(folder, { recursive: true })
		.filter((name) => firstFaces.some((face) => new RegExp(`_${face}\\.\\w+\\.ttf$`).test(name)))
		.map((name) => `<link rel="preload" as="font" type="font/ttf" crossorigin href="/${name}">`);
	const page = holdBackShared(readFileSync(file, "utf8"), folder);
	writeFileSync(file, page.replace("</head>", `${fonts.join("")}</head>`));
}

if (import.meta.url === `file://${process.argv[1]}`) {
	endOnSignal();
	await buildWeb(resolve(process.argv[2] ?? "dist")).catch((error) => giveUp(error.message));
}
