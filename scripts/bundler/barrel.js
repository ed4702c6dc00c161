const { existsSync, readFileSync } = require("node:fs");
const { dirname, resolve } = require("node:path");

const packages = resolve(__dirname, "../../node_modules");

/** Where the main file of a library, or of a part such as "@apollo/client/errors", may be. */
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

/** The file that `path` refers to, or `path` itself if only the bundler can resolve it. */
function fileOf(path, from) {
	if (path.startsWith(".")) return resolve(dirname(from), path);
	return beginningOf(path) ?? path;
}

const isFile = (place) => place.startsWith("/") && existsSync(place);

/**
 * Maps each name that a library's main file re-exports to the file that defines it, also through other files
 * that only re-export. `whole` means that the name stands for the whole module. Renamed exports are left out.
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
