const { readFileSync } = require("node:fs");
const { dirname, relative, resolve } = require("node:path");
const barrel = require("./barrel");
const filesOf = require("./folderFiles");

const packages = resolve(__dirname, "../../node_modules");
const source = resolve(__dirname, "../../src");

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

/** What files hold that only give texts a name: "HOME_ROUTE" or "JobStatus.ACTIVE", with the text. */
const textsIn = (code) =>
	new Map([
		...[...code.matchAll(/^export const (\w+) =\s+"([^"]*)";/gm)].map(([, ...text]) => text),
		...[...code.matchAll(/^export const (\w+) = \{([^}]*)\} as const;/gm)].flatMap(
			([, list, members]) =>
				[...members.matchAll(/(\w+):\s*"([^"]*)"/g)].map(([, name, text]) => [
					`${list}.${name}`,
					text,
				]),
		),
	]);
const texts = new Map(
	["graphql/enums", "navigation/routes/names", "utils/analytics/events"].map((name) => {
		const file = resolve(source, name);
		return [file, textsIn(readFileSync(`${file}.ts`, "utf8"))];
	}),
);
/** Those of an imported file, or of the folder that passes them on. */
function textsOf(imported, importer) {
	const [, inSource] = imported.match(/^@\/(.*)/) ?? [];
	const place = inSource ? resolve(source, inSource) : resolve(dirname(importer), imported);
	return texts.get(place) ?? texts.get([...texts.keys()].find((file) => dirname(file) === place));
}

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
module.exports = ({ types: t, caller }) => {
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
	/**
	 * Puts texts in the places of their names: `open("Home")`. A list is only imported by who reads it whole,
	 * and nobody needs to pass names on any more.
	 */
	const writeTexts = (program, { filename }) => {
		for (const binding of Object.values(program.scope.bindings)) {
			const { node, parent } = binding.path;
			const known = parent?.type === "ImportDeclaration" && textsOf(parent.source.value, filename);
			if (!known) continue;
			const imported = node.imported?.name;
			const isWritten = (place) => {
				const { parentPath } = place;
				// Types go by themselves.
				if (/^TS(Type|Qualified)/.test(parentPath.type)) return false;
				const isMember = parentPath.isMemberExpression({ object: place.node, computed: false });
				const member = isMember && parentPath.node.property.name;
				const written = known.has(imported) ? place : parentPath;
				const text = known.get(imported) ?? known.get(imported ? `${imported}.${member}` : member);
				if (text === undefined) return false;
				if (parentPath.isExportSpecifier())
					throw place.buildCodeFrameError(`Import ${imported} from where it is declared`);
				written.replaceWith(t.stringLiteral(text));
				return true;
			};
			binding.referencePaths = binding.referencePaths.filter((place) => !isWritten(place));
			binding.references = binding.referencePaths.length;
		}
		for (const statement of program.get("body"))
			if (statement.isExportAllDeclaration() && textsOf(statement.node.source.value, filename))
				statement.remove();
	};
	// While somebody develops the app names come and go, and the bundler reads them only as it starts.
	const isDeveloping = caller((bundler) => Boolean(bundler?.isDev));
	return {
		visitor: {
			...(!isDeveloping && { Program: writeTexts }),
			ImportDeclaration: split(t.importDeclaration, ({ imported }) => imported?.name),
			ExportNamedDeclaration: split(
				(specifiers, source) => t.exportNamedDeclaration(null, specifiers, source),
				({ local }) => local?.name,
			),
		},
	};
};

/** By folder or package the names that are imported by their files, and by file the texts behind its names. */
module.exports.libraries = { ...libraries, ...Object.fromEntries(texts) };
