import { relative } from "node:path";
import ts from "typescript";

export const pathOf = (file) => relative("", file.fileName);
export const isTest = (path) => /\.(test|spec)\.tsx?$/.test(path);

/** The builds share most files, so each is parsed once. */
const parsed = new Map();

/** The build for a browser or for phones, in which an import finds the file with the first of these endings. */
export function createProgram(endings) {
	const [web, phone] = ["tsconfig.json", "tsconfig.native.json"].map((file) =>
		ts.getParsedCommandLineOfConfigFile(file, {}, ts.sys),
	);
	const { fileNames, options } = endings[0] === ".web" ? web : phone;
	const host = ts.createCompilerHost(options);
	const { getSourceFile } = host;
	host.getSourceFile = (name, ...more) => {
		if (!parsed.has(name)) parsed.set(name, getSourceFile(name, ...more));
		return parsed.get(name);
	};
	return ts.createProgram(fileNames, { ...options, moduleSuffixes: [...endings, ""] }, host);
}
