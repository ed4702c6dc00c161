import { readdirSync, readFileSync } from "node:fs";
import { dirname, join } from "node:path";

/* Finds the screens with a form by reading the app's code, so that new ones are found without editing the walks. */

const SRC = join(__dirname, "../src");
const FORM_FOLDER = join(SRC, "components/Form");

interface Component {
	file: string;
	name: string;
	/** The names of the components that it renders, as its file calls them. */
	renderedNames: string[];
	imports: Imports;
}
/** What a file imports, by local name. `path` is a folder, or a file without its extension. */
type Imports = Record<string, { name: string; path: string }>;
/** `export { View as JobView } from "./View";` */
interface RenamingExport {
	file: string;
	name: string;
	exportedName: string;
}

const resolveImport = (file: string, path: string) =>
	path.startsWith("@/") ? join(SRC, path.slice(2)) : join(dirname(file), path);
const isIn = (file: string, path: string) =>
	file.startsWith(`${path}/`) || file.startsWith(`${path}.ts`);

function readImportsAndExports(file: string, text: string) {
	const imports: Imports = {};
	const renamingExports: RenamingExport[] = [];
	const statements = text.matchAll(/^(import|export) \{([^}]*)\} from "([^"]+)";/gm);
	for (const [, keyword, list = "", path = ""] of statements)
		for (const specifier of list.split(",")) {
			const [name = "", newName = name] = specifier.trim().split(" as ");
			if (keyword === "import") imports[newName] = { name, path: resolveImport(file, path) };
			else if (newName !== name) renamingExports.push({ file, name, exportedName: newName });
		}
	return { imports, renamingExports };
}

/** `<JobForm …>` renders that component, and `needsParams(…, JobForm)` returns a component that does. */
const RENDERED_NAME = /<([A-Z]\w*)|needsParams\([^()]*, ([A-Z]\w*)\)/g;

function readComponents(file: string, text: string, imports: Imports): Component[] {
	const declarations = [...text.matchAll(/^(?:export )?(?:function|const) ([A-Z]\w*)/gm)];
	return declarations.map(({ 1: name = "", index }, position) => {
		const body = text.slice(index, declarations[position + 1]?.index);
		const renderedNames = [...body.matchAll(RENDERED_NAME)].map(
			([, tagName, wrappedName]) => tagName ?? wrappedName ?? "",
		);
		return { file, name, renderedNames, imports };
	});
}

function readApp() {
	const paths = readdirSync(SRC, { recursive: true, encoding: "utf8" });
	const files = paths
		.filter((path) => /\.tsx?$/.test(path) && !/\.(test|generated)\.|^tessaline\//.test(path))
		.map((path) => join(SRC, path));
	const components: Component[] = [];
	const renamingExports: RenamingExport[] = [];
	for (const file of files) {
		const text = readFileSync(file, "utf8");
		const statements = readImportsAndExports(file, text);
		components.push(...readComponents(file, text, statements.imports));
		renamingExports.push(...statements.renamingExports);
	}
	return { files, components, renamingExports };
}

/** Returns a function that tells whether the component with this name in a file or folder renders a form. */
function findFormComponents({ components, renamingExports }: ReturnType<typeof readApp>) {
	const formComponents = new Set<Component>();
	function hasForm(name: string, path: string): boolean {
		const originalNames = renamingExports
			.filter((renaming) => renaming.exportedName === name && isIn(renaming.file, path))
			.map((renaming) => renaming.name);
		return [...formComponents].some(
			(component) =>
				[name, ...originalNames].includes(component.name) && isIn(component.file, path),
		);
	}
	const rendersForm = ({ file, renderedNames, imports }: Component) =>
		renderedNames.some((renderedName) => {
			const ownFile = { name: renderedName, path: file.replace(/\.tsx?$/, "") };
			const { name, path } = imports[renderedName] ?? ownFile;
			return (name === "Form" && path === FORM_FOLDER) || hasForm(name, path);
		});
	// Each round finds the components that render those of the round before.
	let previousCount: number;
	do {
		previousCount = formComponents.size;
		for (const component of components) if (rendersForm(component)) formComponents.add(component);
	} while (formComponents.size > previousCount);
	return hasForm;
}

/** The routes' names by the names of their constants. */
function readRouteNames() {
	const text = readFileSync(join(SRC, "navigation/routes/names.ts"), "utf8");
	const constants = text.matchAll(/const (\w+) =\s*"(\w+)"/g);
	return new Map([...constants].map(([, constant = "", name = ""]) => [constant, name]));
}

/** Returns the names of the routes. */
export function findFormScreens(): string[] {
	const app = readApp();
	const hasForm = findFormComponents(app);
	const routeNames = readRouteNames();
	const formScreens: string[] = [];
	for (const file of app.files.filter((path) => /outes\.tsx?$/.test(path))) {
		// Each part begins with the route's constant, and contains `import("./views/Job")).JobLoader`.
		const [, ...routes] = readFileSync(file, "utf8").split(/\bname: (?=\w+_ROUTE\b)/);
		for (const route of routes) {
			const [constant = ""] = /^\w+/.exec(route) ?? [];
			const [, screen = ""] = /\)\s*\.([A-Z]\w+)/.exec(route) ?? [];
			const [, path = "."] = /import\("([^"]+)"/.exec(route) ?? [];
			if (hasForm(screen, resolveImport(file, path)))
				formScreens.push(routeNames.get(constant) ?? constant);
		}
	}
	return formScreens;
}
