import { readdirSync, readFileSync, writeFileSync } from "node:fs";
import { join } from "node:path";
import { prefetchSharedScript } from "./prefetchSharedScript.mjs";
import { splitAppScript } from "./splitAppScript.mjs";

/** The files of the fonts on the first screen. */
const FIRST_FONTS = /_(400Regular|600SemiBold|700Bold|800ExtraBold)\.\w+\.ttf$/;

/**
 * At the first use of a language, the time zone or the storage, a browser loads data, which takes a tenth of
 * the whole start. These calls trigger that while the app's script is still loading. The slowest one runs
 * first, since it takes three times as long while that script is being parsed.
 */
const LOAD_LANGUAGE_DATA = "<script>Intl.NumberFormat.supportedLocalesOf('en')</script>";
const LOAD_OTHER_DATA =
	"<script>setTimeout(() => Intl.DateTimeFormat().resolvedOptions())</script>" +
	"<script>setTimeout(() => localStorage.length)</script>";

const preloadFont = (path) =>
	`<link rel="preload" as="font" type="font/ttf" crossorigin href="/${path}">`;

/** Changes the page of a build so that its first screen appears earlier. */
export function optimizePage(folder) {
	const pageFile = join(folder, "index.html");
	const files = readdirSync(folder, { recursive: true });
	const fontLinks = files.filter((file) => FIRST_FONTS.test(file)).map(preloadFont);

	let page = readFileSync(pageFile, "utf8");
	page = prefetchSharedScript(page, folder);
	page = splitAppScript(page, folder);
	// The main landmark, where screen readers look for content outside dialogs.
	page = page.replace('<div id="root">', '<div id="root" role="main">');
	// Placed after the script tags, since the browser starts to load the script when it reaches them.
	page = page.replace("</body>", `${LOAD_OTHER_DATA}</body>`);
	page = page.replace("</head>", `${fontLinks.join("")}${LOAD_LANGUAGE_DATA}</head>`);
	writeFileSync(pageFile, page);
}
