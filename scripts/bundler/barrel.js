const { existsSync, readFileSync } = require("node:fs");
const { dirname, resolve } = require("node:path");

const packages = resolve(__dirname, "../../node_modules");

/** Where a library's parts begin that it names by itself: "@apollo/client/errors". */
const beginnings = [
	"build/esm/index.js",
	"build/npm/esm/prod/index.js",
	"dist/js/index.js",
	"index.js",
	"lib/module/index.js",
	"core/index.js",
];
const beginningOf = (name) =>
	beginnings.map((file) => resolve(packages, name, file)).find(existsSync);

/** The file behind `path`, or the library itself where only the bundler knows its file. */
function fileOf(path, from) {
	if (path.startsWith(".")) return resolve(dirname(from), path);
	return beginningOf(path) ?? path;
}

const isFile = (place) => place.startsWith("/") && existsSync(place);

/**
 * What a library's main file only passes on: by exported name, the file that holds it, also by way of
 * other such files; `whole` says that the name stands for everything in it. Names that are changed on
 * the way are left out.
 */
module.exports = function barrel(name, file = beginningOf(name)) {
	const text = readFileSync(file, "utf8").replace(/\/\*[\s\S]*?\*\/|^\s*\/\/.*$/gm, "");
	const named = [...text.matchAll(/export \{([^}]*)\} from ["']([^"']+)["']/g)].flatMap(
		([, names, path]) => {
			const place = fileOf(path, file);
			const further = isFile(place) ? barrel(path, place) : new Map();
			return names
				.split(",")
				.map((exported) => exported.trim())
				.filter((exported) => /^\w+$/.test(exported))
				.map((exported) => [exported, further.get(exported) ?? place]);
		},
	);
	// `import * as Actions from "./actions.js"; export { Actions }`
	const whole = [...text.matchAll(/import \* as (\w+) from ["']([^"']+)["']/g)].map(
		([, namespace, path]) => [namespace, { whole: fileOf(path, file) }],
	);
	const all = [...text.matchAll(/export \* from ["']([^"']+)["']/g)].flatMap(([, path]) => {
		const place = fileOf(path, file);
		return isFile(place) ? [...barrel(path, place)] : [];
	});
	return new Map([...all, ...whole, ...named]);
};
