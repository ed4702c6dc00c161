import { readdirSync, readFileSync, writeFileSync } from "node:fs";
import { join } from "node:path";

/** The tag of the script with the modules that several lazily loaded screens need. */
const SHARED_SCRIPT_TAG = /<script src="([^"]*)(__common-[^"]*)"[^>]*><\/script>/;

/**
 * How many characters of the shared script a screen's own script may copy. A screen that needs more loads the
 * whole shared script.
 */
const MAX_COPIED_LENGTH = 60_000;
/** The sign-in form always gets copies, so that it doesn't wait for code of the screens behind it. */
const isSignInForm = (script) => script.includes('"LoginEmail"');

/**
 * A script's modules by id, each with its code and the ids that it requires; undefined if the script can't be
 * parsed.
 */
function parseModules(script) {
	const modules = new Map();
	for (const code of script.split(/^(?=__d\()/m)) {
		if (!code.startsWith("__d(")) continue;
		// `__d(function(…) {…},12,[3,4]);`, or with an object in place of the list if it imports something lazily.
		const moduleEnd = code.match(/\},(\d+),(\[[\d,]*\]|\{.*\})\);?\s*$/);
		if (!moduleEnd) return undefined;
		const [, id, requirements] = moduleEnd;
		modules.set(id, { code, requiredIds: requirements.match(/\b\d+\b/g) ?? [] });
	}
	return modules;
}

/** All modules of the shared script that a screen's own modules need, directly or indirectly. */
function findNeededModules(ownModules, sharedModules) {
	const neededModules = new Map();
	const addRequiredModules = ({ requiredIds }) => {
		for (const id of requiredIds) {
			const module = sharedModules.get(id);
			if (!module || neededModules.has(id)) continue;
			neededModules.set(id, module);
			addRequiredModules(module);
		}
	};
	for (const module of ownModules.values()) addRequiredModules(module);
	return [...neededModules.values()];
}

/**
 * Makes a screen's script independent of the shared one, if it needs little of it: copies these modules into it. Returns
 * whether it is independent now.
 */
function copyNeededModules(file, sharedModules) {
	const script = readFileSync(file, "utf8");
	const ownModules = parseModules(script);
	if (!ownModules) return false;
	const copies = findNeededModules(ownModules, sharedModules).map(({ code }) => code.trimEnd());
	const copiedLength = copies.join("").length;
	if (copiedLength > MAX_COPIED_LENGTH && !isSignInForm(script)) return false;
	if (copies.length) writeFileSync(file, [...copies, script].join("\n"));
	return true;
}

/**
 * The bundler gives no address for a lazy import of a module in the shared script, since that script was meant
 * to run first. This adds the address, so that such an import loads the script.
 */
function addSharedAddress(file, sharedModules, sharedAddress) {
	const script = readFileSync(file, "utf8");
	const changedScript = script.replace(/(?<=\},\d+,)\{"0":.*\}(?=\);?$)/gm, (json) => {
		const requirements = JSON.parse(json);
		const { paths, ...modules } = requirements;
		for (const id of Object.values(modules))
			if (paths && sharedModules.has(String(id))) paths[id] ??= sharedAddress;
		return JSON.stringify(requirements);
	});
	if (changedScript !== script) writeFileSync(file, changedScript);
}

/** By the hash in its name the page recognises a script: "Screen-0123abcd.js" → "0123abcd". */
const hashOf = (file) => file.match(/(\w{8})\.js$/)?.[1];

/**
 * The page would run the shared script before the first screen. This makes the page only prefetch it, and the app
 * runs it before the first screen that needs it (`loadSharedScriptFirst`). A screen that needs little of it gets copies
 * in its own script; a module that is defined twice still runs once. `data-not-for` lists the scripts that don't need
 * the shared one.
 */
export function prefetchSharedScript(page, folder) {
	const [tag, path, sharedFile] = page.match(SHARED_SCRIPT_TAG) ?? [];
	if (!tag) return page;
	const scriptFolder = join(folder, path);
	const sharedModules = parseModules(readFileSync(join(scriptFolder, sharedFile), "utf8"));
	const independentFiles = [];
	if (sharedModules) {
		const files = readdirSync(scriptFolder).filter((file) => file.endsWith(".js"));
		for (const file of files) {
			if (file === sharedFile) continue;
			if (copyNeededModules(join(scriptFolder, file), sharedModules)) independentFiles.push(file);
		}
		for (const file of files)
			addSharedAddress(join(scriptFolder, file), sharedModules, path + sharedFile);
	}
	const hashes = [...independentFiles, sharedFile].map(hashOf).join(" ");
	const link = `<link rel="prefetch" as="script" data-shared data-not-for="${hashes}" href="${path}${sharedFile}">`;
	return page.replace(tag, () => link);
}
