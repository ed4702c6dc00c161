const { readFileSync } = require("node:fs");
const { dirname, relative, resolve } = require("node:path");
const barrel = require("./barrel");
const folderFiles = require("./folderFiles");

const packages = resolve(__dirname, "../../node_modules");

/** Maps each export of rxjs to the small file that defines it: "map" → "rxjs/internal/operators/map". */
const rxjs = new Map(
	[
		...read("rxjs/dist/esm5/index.js").matchAll(/export \{([^}]*)\} from '\.\/(internal[^']*)'/g),
	].flatMap(([, names, file]) => names.split(",").map((name) => [name.trim(), `rxjs/${file}`])),
);
const graphql = new Map(
	[...read("graphql/language/index.mjs").matchAll(/export \{([^}]*)\} from/g)].flatMap(
		([, names]) => names.split(",").map((name) => [name.trim(), "graphql/language"]),
	),
);
const dateFns = new Map(
	[...read("date-fns/index.js").matchAll(/export \* from "\.\/(\w+)\.js"/g)].map(([, name]) => [
		name,
		`date-fns/${name}`,
	]),
);
/** Libraries, and parts of libraries, whose main file only re-exports. */
const reExportingLibraries = [
	"@sentry/core",
	"@sentry/browser",
	"@sentry/react",
	...["bottom-tabs", "core", "elements", "native", "native-stack", "routers"].map(
		(name) => `@react-navigation/${name}`,
	),
	...[
		"",
		"/cache",
		"/errors",
		"/incremental",
		"/link",
		"/link/http",
		"/masking",
		"/react",
		"/utilities",
		"/utilities/internal",
	].map((part) => `@apollo/client${part}`),
];
const libraryFiles = {
	...Object.fromEntries(reExportingLibraries.map((name) => [name, barrel(name)])),
	rxjs,
	graphql,
	"date-fns": dateFns,
};
const appFiles = folderFiles();

/**
 * The app's folders whose imports are also split during development. In the others code often moves from file to
 * file, and the bundler would import the old file until it is started again.
 */
const steadyFolders = ["@/tessaline", "@/graphql/documents"];

/**
 * For each library and each of the app's folders whose imports are split, the files that define its exports:
 * { "date-fns": Map { "addDays" → "date-fns/addDays", … }, … }
 */
function splitImports(isDevelopment) {
	const folders = isDevelopment ? steadyFolders : Object.keys(appFiles);
	const filesOfFolders = folders.map((folder) => [folder, appFiles[folder]]);
	return { ...libraryFiles, ...Object.fromEntries(filesOfFolders) };
}

function read(file) {
	return readFileSync(resolve(packages, file), "utf8");
}

const sourceFolder = resolve(__dirname, "../../src");

/** What a file imports, as `splitImports` calls it: "../submit" → "@/graphql/submit". */
function libraryName(name, importer) {
	const isRelative = name.startsWith(".");
	return isRelative ? resolve(dirname(importer), name).replace(sourceFolder, "@") : name;
}

/** A relative path, since several checkouts share the bundler's cache. */
const pathFrom = (importer, file) =>
	file.startsWith(packages) ? `./${relative(dirname(importer), file)}` : file;

/**
 * The bundler includes whole libraries, of which the app uses a tenth, and all files of a folder of which one is
 * used. This turns `import { map } from "rxjs"` into an import of the file that defines it. Names without a known
 * file stay as they are. So the first screen doesn't wait for the design system's forms, or for the GraphQL
 * documents of other screens. Without this the first script is a third larger and the first screen appears a
 * seventh later; tree shaking saves none of that time.
 */
module.exports = ({ types: t, caller }) => {
	const isDevelopment = caller((bundler) => Boolean(bundler?.isDev));
	const filesByImport = splitImports(isDevelopment);

	/**
	 * Splits a declaration such as `import { a, b } from "library"` into one for each name. `nameOf` is the name that a
	 * specifier has in the library, and `createDeclaration` builds a declaration from specifiers and a path.
	 */
	function splitDeclaration(path, importer, nameOf, createDeclaration) {
		const { source, loc } = path.node;
		if (!source) return;
		const files = filesByImport[libraryName(source.value, importer)];
		if (!files) return;
		// Types don't exist at runtime.
		const specifiers = path.node.specifiers.filter(
			({ importKind, exportKind }) => importKind !== "type" && exportKind !== "type",
		);
		const definitions = specifiers.map((specifier) => files.get(nameOf(specifier)));
		const areAllKnown = definitions.length > 0 && definitions.every(Boolean);
		if (!areAllKnown) return;
		const exportsWholeFile =
			path.isExportNamedDeclaration() && definitions.some((definition) => definition.whole);
		if (exportsWholeFile) return;
		const declarations = specifiers.map((specifier, index) => {
			const definition = definitions[index];
			const newSpecifier = definition.whole
				? t.importNamespaceSpecifier(specifier.local)
				: specifier;
			const file = t.stringLiteral(pathFrom(importer, definition.whole ?? definition));
			// By this location the bundler recognises the new nodes as ES imports and chooses the right files for them.
			return { ...createDeclaration([newSpecifier], file), loc };
		});
		path.replaceWithMultiple(declarations);
	}

	return {
		visitor: {
			ImportDeclaration(path, { filename }) {
				const nameOf = ({ imported }) => imported?.name;
				splitDeclaration(path, filename, nameOf, t.importDeclaration);
			},
			ExportNamedDeclaration(path, { filename }) {
				const nameOf = ({ local }) => local?.name;
				const createExport = (specifiers, file) => t.exportNamedDeclaration(null, specifiers, file);
				splitDeclaration(path, filename, nameOf, createExport);
			},
		},
	};
};

module.exports.splitImports = splitImports;
