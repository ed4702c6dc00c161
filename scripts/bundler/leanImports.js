const { readFileSync } = require("node:fs");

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
const libraries = { rxjs, graphql, "date-fns": dateFns };

function read(file) {
	return readFileSync(`${__dirname}/../../node_modules/${file}`, "utf8");
}

/**
 * The bundler takes a library whole, and the app uses a tenth of each of these: `import { map } from
 * "rxjs"` becomes an import of the file that holds it. Other names stay as they are.
 */
module.exports = ({ types: t }) => {
	const split = (declaration, nameOf) => (path) => {
		const { source, specifiers } = path.node;
		const files = libraries[source?.value];
		const fileOf = (specifier) => files.get(nameOf(specifier));
		if (!files || !specifiers.length || !specifiers.every(fileOf)) return;
		path.replaceWithMultiple(
			specifiers.map((specifier) => declaration([specifier], t.stringLiteral(fileOf(specifier)))),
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
