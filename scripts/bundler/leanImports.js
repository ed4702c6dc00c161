const { readFileSync } = require("node:fs");
const { dirname, relative, resolve } = require("node:path");
const barrel = require("./barrel");
const filesOf = require("./folderFiles");

const packages = resolve(__dirname, "../../node_modules");

/** By exported name, the small file behind a library's main one: "map" → "rxjs/internal/operators/map". */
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
/** Libraries, and parts of them, whose main file only passes names on. */
const passingOn = [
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
const libraries = {
	...Object.fromEntries(passingOn.map((name) => [name, barrel(name)])),
	rxjs,
	graphql,
	"date-fns": dateFns,
	"@/tessaline": filesOf("tessaline"),
	"@/graphql/documents": filesOf("graphql/documents"),
};

function read(file) {
	return readFileSync(resolve(packages, file), "utf8");
}

/** Several checkouts share what the bundler remembers, so no code names a folder of this machine. */
const sourceFor = (file, importer) =>
	file.startsWith(packages) ? `./${relative(dirname(importer), file)}` : file;

/**
 * The bundler takes a library whole, and the app uses a tenth of each of these: `import { map } from
 * "rxjs"` becomes an import of the file that holds it. Other names stay as they are. So the first screen
 * doesn't wait for the design system's forms, nor for what only other screens ask the service. Without this the
 * first script is a third larger and the first screen comes a seventh later; tree shaking saves none of that time.
 */
module.exports = ({ types: t }) => {
	const split =
		(declaration, nameOf) =>
		(path, { filename }) => {
			const { source } = path.node;
			const files = libraries[source?.value];
			// Types are gone when the app runs.
			const specifiers = path.node.specifiers.filter(
				({ importKind, exportKind }) => importKind !== "type" && exportKind !== "type",
			);
			const fileOf = (specifier) => files.get(nameOf(specifier));
			const isExport = path.isExportNamedDeclaration();
			const isKnown = (specifier) => fileOf(specifier) && !(isExport && fileOf(specifier).whole);
			if (!files || !specifiers.length || !specifiers.every(isKnown)) return;
			// The bundler knows by the place that these are imports too, and takes the files meant for them.
			const { loc } = path.node;
			path.replaceWithMultiple(
				specifiers.map((specifier) => {
					const file = fileOf(specifier);
					const taken = file.whole ? t.importNamespaceSpecifier(specifier.local) : specifier;
					const from = t.stringLiteral(sourceFor(file.whole ?? file, filename));
					return { ...declaration([taken], from), loc };
				}),
			);
		};
	return {
		visitor: {
			ImportDeclaration: split(t.importDeclaration, ({ imported }) => imported?.name),
			ExportNamedDeclaration: split(
				(specifiers, source) => t.exportNamedDeclaration(null, specifiers, source),
				({ local }) => local?.name,
			),
		},
	};
};

/** By folder or package the names that are imported by their files. */
module.exports.libraries = libraries;
