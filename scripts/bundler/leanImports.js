const { readFileSync } = require("node:fs");
const { dirname, relative, resolve } = require("node:path");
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
/** The package doesn't export its small files by name: these are imported by their place. */
const apolloReact = new Map(
	[...read("@apollo/client/react/index.js").matchAll(/export \{ (\w+) \} from "\.\/([^"]+)"/g)].map(
		([, name, file]) => [name, resolve(packages, "@apollo/client/react", file)],
	),
);
const libraries = {
	rxjs,
	graphql,
	"date-fns": dateFns,
	"@apollo/client/react": apolloReact,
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
 * doesn't wait for the design system's forms, nor for what only other screens ask the service.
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
			if (!files || !specifiers.length || !specifiers.every(fileOf)) return;
			// The bundler knows by the place that these are imports too, and takes the files meant for them.
			const { loc } = path.node;
			path.replaceWithMultiple(
				specifiers.map((specifier) => ({
					...declaration([specifier], t.stringLiteral(sourceFor(fileOf(specifier), filename))),
					loc,
				})),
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

/** By folder or package, the names that are imported by their files. */
module.exports.libraries = libraries;
