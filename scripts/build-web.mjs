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

/**
 * What two lazily loaded screens share lands in a file that the page would load before the first
 * screen. The page only fetches it ahead, and the app runs it when such a screen opens.
 */
function tunePage(folder) {
	const page = join(folder, "index.html");
	const fonts = readdirSync(folder, { recursive: true })
		.filter((file) => firstFaces.some((face) => new RegExp(`_${face}\\.\\w+\\.ttf$`).test(file)))
		.map((file) => `<link rel="preload" as="font" type="font/ttf" crossorigin href="/${file}">`);
	writeFileSync(
		page,
		readFileSync(page, "utf8")
			.replace(
				/<script src="([^"]*\/__common-[^"]*)"[^>]*><\/script>/g,
				'<link rel="prefetch" as="script" data-shared href="$1">',
			)
			.replace("</head>", `${fonts.join("")}</head>`),
	);
}

if (import.meta.url === `file://${process.argv[1]}`) {
	endOnSignal();
	await buildWeb(resolve(process.argv[2] ?? "dist")).catch((error) => giveUp(error.message));
}
