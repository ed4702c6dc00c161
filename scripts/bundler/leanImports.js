const { readFileSync } = require("node:fs");
const { dirname, relative, resolve } = require("node:path");
const barrel = require("./barrel");
const filesOf = require("./folderFiles");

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

/** A relative path, since several checkouts share the bundler's cache. */
const sourceFor = (file, importer) =>
	file.startsWith(packages) ? `./${relative(dirname(importer), file)}` : file;

/**
 * The bundler includes whole libraries, of which the app uses a tenth. This turns `import { map } from "rxjs"`
 * into an import of the file that defines it. Names without a known file stay as they are. So the first screen
 * doesn't wait for the design system's forms, or for the GraphQL documents of other screens. Without this the
 * first script is a third larger and the first screen appears a seventh later; tree shaking saves none of that
 * time.
 */
module.exports = ({ types: t }) => {
	const split =
		(declaration, nameOf) =>
		(path, { filename }) => {
			const { source } = path.node;
			const files = libraries[source?.value];
			// Types don't exist at runtime.
			const specifiers = path.node.specifiers.filter(
				({ importKind, exportKind }) => importKind !== "type" && exportKind !== "type",
			);
			const fileOf = (specifier) => files.get(nameOf(specifier));
			const isExport = path.isExportNamedDeclaration();
			const isKnown = (specifier) => fileOf(specifier) && !(isExport && fileOf(specifier).whole);
			if (!files || !specifiers.length || !specifiers.every(isKnown)) return;
			// By this location the bundler recognises the new nodes as ES imports and chooses the right files for them.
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

/** For each folder or package, the file that defines each export. */
module.exports.libraries = libraries;
