import { readdirSync, readFileSync } from "node:fs";
import { dirname, join } from "node:path";

/* Finds the screens with a form by reading the app's code, so that new ones are found without editing the walks. */

const SRC = join(__dirname, "../src");

/** A component, and which others it renders. */
interface Part {
	file: string;
	name: string;
	draws: string[];
	/** What its file imports, by local name. */
	imported: Record<string, { name: string; path: string }>;
}

/** Resolves an import to a folder, or to a file without its extension. */
const pathFrom = (file: string, path: string) =>
	path.startsWith("@/") ? join(SRC, path.slice(2)) : join(dirname(file), path);
const isUnder = (file: string, path: string) =>
	file.startsWith(`${path}/`) || file.startsWith(`${path}.ts`);

function readParts() {
	const parts: Part[] = [];
	const renamed: { file: string; name: string; as: string }[] = [];
	const files = (readdirSync(SRC, { recursive: true }) as string[])
		.filter((file) => /\.tsx?$/.test(file) && !/\.(test|generated)\.|^tessaline\//.test(file))
		.map((file) => join(SRC, file));
	for (const file of files) {
		const text = readFileSync(file, "utf8");
		const imported: Part["imported"] = {};
		for (const [, way, list = "", path = ""] of text.matchAll(
			/^(import|export) \{([^}]*)\} from "([^"]+)";/gm,
		))
			for (const one of list.split(",")) {
				const [name = "", as = name] = one.trim().split(" as ");
				if (way === "import") imported[as] = { name, path: pathFrom(file, path) };
				else if (as !== name) renamed.push({ file, name, as });
			}
		const begins = [...text.matchAll(/^(?:export )?(?:function|const) ([A-Z]\w*)/gm)];
		begins.forEach(({ 1: name = "", index }, at) => {
			const body = text.slice(index, begins[at + 1]?.index);
			const drawn = body.matchAll(/<([A-Z]\w*)|needsParams\([^()]*, ([A-Z]\w*)\)/g);
			parts.push({
				file,
				name,
				imported,
				draws: [...drawn].map(([, tag, whole]) => tag ?? whole ?? ""),
			});
		});
	}
	return { files, parts, renamed };
}

/** Returns the names of the routes. */
export function findFormScreens(): string[] {
	const { files, parts, renamed } = readParts();
	const withForm = new Set<Part>();
	const holdsForm = (shown: string, path: string) =>
		[
			shown,
			...renamed
				.filter(({ as, file }) => as === shown && isUnder(file, path))
				.map(({ name }) => name),
		].some((name) =>
			parts.some((part) => part.name === name && isUnder(part.file, path) && withForm.has(part)),
		);
	const drawsForm = ({ file, draws, imported }: Part) =>
		draws.some((drawn) => {
			const { name, path } = imported[drawn] ?? { name: drawn, path: file.replace(/\.tsx?$/, "") };
			return (name === "Form" && path === join(SRC, "components/Form")) || holdsForm(name, path);
		});
	for (let known = -1; known !== withForm.size; ) {
		known = withForm.size;
		for (const part of parts) if (drawsForm(part)) withForm.add(part);
	}

	const names = readFileSync(join(SRC, "navigation/routes/names.ts"), "utf8");
	const routes = new Map(
		[...names.matchAll(/const (\w+) =\s*"(\w+)"/g)].map(([, constant = "", name = ""]) => [
			constant,
			name,
		]),
	);
	return files
		.filter((file) => /outes\.tsx?$/.test(file))
		.flatMap((file) =>
			readFileSync(file, "utf8")
				.split(/\bname: (?=\w+_ROUTE\b)/)
				.slice(1)
				.flatMap((route) => {
					const [, screen = ""] = /\)\s*\.([A-Z]\w+)/.exec(route) ?? [];
					const [, path = "."] = /import\("([^"]+)"/.exec(route) ?? [];
					const [constant = ""] = /^\w+/.exec(route) ?? [];
					return holdsForm(screen, pathFrom(file, path)) ? [routes.get(constant) ?? constant] : [];
				}),
		);
}
