// Finds unused code: exported names that no file imports, and texts that no screen shows.
// An import may resolve to different files in the browser, on Android and on iPhones, so all three builds are
// checked.
import ts from "typescript";
import { createProgram, isTest, pathOf } from "./lib/builds.mjs";
import { isPromised, promisedExports } from "./lib/promisedNames.mjs";

const isForTests = (path) => /^(e2e|scripts\/jest)\//.test(path);
/** Files that are found by their names, not by an import. */
const isFoundByName = (path) =>
	/(\/(domain|messages\.es|routes|seed)|\.(config|gallery))\.tsx?$|^src\/root\/dev\/pages\//.test(
		path,
	);

const nameOf = (node) => (node.propertyName ?? node.name)?.text;
const positionOf = (node) => `${node.getSourceFile().fileName}:${node.pos}`;

/** Every exported name and every text, by its position: the three builds share most of them. */
const items = new Map();
function addItem(node, name, properties) {
	if (items.has(positionOf(node))) return;
	const file = node.getSourceFile();
	const start = (ts.getNameOfDeclaration(node) ?? node).getStart(file);
	const line = file.getLineAndCharacterOfPosition(start).line + 1;
	items.set(positionOf(node), { path: pathOf(file), line, name, ...properties });
}

function addExports(file) {
	for (const [name, { declarations }] of file.symbol?.exports ?? []) {
		if (name === ts.InternalSymbolName.ExportStar) continue;
		const isPassedOn = ts.isExportSpecifier(declarations[0]);
		const mentionCount = file.text.split(new RegExp(`\\b${name}\\b`)).length - 1;
		addItem(declarations[0], name, { isPassedOn, isUsedHere: !isPassedOn && mentionCount > 1 });
	}
}

/** The texts that a variable holds, as in `const messages = { title: { id, defaultMessage } }`. */
function textsIn(node) {
	if (ts.isFunctionLike(node)) return [];
	const isText =
		ts.isPropertyAssignment(node) &&
		ts.isObjectLiteralExpression(node.initializer) &&
		node.initializer.properties.some((part) => nameOf(part) === "defaultMessage");
	if (isText) return [node];
	const texts = [];
	ts.forEachChild(node, (child) => void texts.push(...textsIn(child)));
	return texts;
}

const variablesOf = (file) =>
	file.statements.flatMap((statement) => statement.declarationList?.declarations ?? []);

/** The members of an object that the surrounding code reads; undefined if it may read any. */
function membersReadAt(node, checker) {
	const { parent } = node;
	if (ts.isPropertyAccessExpression(parent)) return [nameOf(parent)];
	if (ts.isQualifiedName(parent)) return [parent.right.text];
	if (ts.isVariableDeclaration(parent) && ts.isObjectBindingPattern(parent.name))
		return parent.name.elements.map(nameOf);
	const typesOf = (type) => {
		if (!type) return [];
		return type.isUnion() ? type.types : [type];
	};
	if (ts.isElementAccessExpression(parent) && parent.expression === node) {
		const keys = typesOf(checker.getTypeAtLocation(parent.argumentExpression));
		return keys.every((key) => key.isStringLiteral()) ? keys.map((key) => key.value) : undefined;
	}
	const expectedTypes = ts.isExpression(node) ? typesOf(checker.getContextualType(node)) : [];
	const names = expectedTypes.flatMap((type) =>
		checker.getPropertiesOfType(type).map((one) => one.name),
	);
	const isOpen = expectedTypes.some((type) => checker.getIndexInfosOfType(type).length);
	return names.length && !isOpen ? names : undefined;
}

/** Marks what one file reads. */
function markReads(file, checker, textsByVariable) {
	const readingMark = isTest(pathOf(file)) ? "isTested" : "isRead";
	const markNode = (node) => {
		const item = items.get(positionOf(node));
		if (item) item[readingMark] = true;
	};
	/** Marks a name, and all files that re-export it. */
	const markSymbol = (symbol) => {
		for (let next = symbol; next; ) {
			next.declarations?.forEach(markNode);
			next = next.flags & ts.SymbolFlags.Alias && checker.getImmediateAliasedSymbol(next);
		}
	};
	const markModule = (module, names) => {
		for (const symbol of module ? checker.getExportsOfModule(module) : [])
			if (!names || names.includes(symbol.name)) markSymbol(symbol);
	};

	/** Objects of texts, and modules that are imported whole, by their names in this file. */
	const readersByName = new Map();
	const addTexts = (name, variable) => {
		const texts = textsByVariable.get(variable);
		if (!texts) return;
		readersByName.set(name, (names) => {
			for (const text of texts) if (!names || names.includes(nameOf(text))) markNode(text);
		});
	};
	for (const variable of variablesOf(file)) addTexts(variable.name.text, variable);

	const visit = (node) => {
		const { parent } = node;
		if (ts.isNamespaceImport(node)) {
			const module = checker.getAliasedSymbol(node.symbol);
			readersByName.set(node.name.text, (names) => markModule(module, names));
		} else if (ts.isImportSpecifier(node) || (ts.isImportClause(node) && node.name)) {
			markSymbol(checker.getImmediateAliasedSymbol(node.symbol));
			addTexts(node.name.text, checker.getAliasedSymbol(node.symbol).valueDeclaration);
		} else if (ts.isModuleBlock(node) && ts.isStringLiteral(parent.name)) {
			// Extending a module's types also reads the names that are extended.
			for (const { name } of node.statements)
				if (name) markSymbol(checker.getSymbolAtLocation(name));
		} else if (node.expression?.kind === ts.SyntaxKind.ImportKeyword) {
			const awaited = ts.isAwaitExpression(parent) ? parent.parent : undefined;
			const isInBrackets = awaited && ts.isParenthesizedExpression(awaited);
			const names = isInBrackets ? membersReadAt(awaited, checker) : undefined;
			markModule(checker.getSymbolAtLocation(node.arguments[0]), names);
		} else if (ts.isImportTypeNode(node)) {
			markModule(checker.getSymbolAtLocation(node.argument.literal));
		} else if (ts.isIdentifier(node) && readersByName.has(node.text)) {
			const isOnlyName =
				(ts.isQualifiedName(parent) && parent.right === node) ||
				([parent.name, parent.propertyName].includes(node) &&
					!ts.isShorthandPropertyAssignment(parent));
			if (!isOnlyName && !ts.isTypeQueryNode(parent))
				readersByName.get(node.text)(membersReadAt(node, checker));
		}
		ts.forEachChild(node, visit);
	};
	visit(file);
	if (isFoundByName(pathOf(file))) markModule(file.symbol);
}

/** Collects what the files of one build offer, and marks what they read. */
function checkBuild(...endings) {
	const program = createProgram(endings);
	const files = program
		.getSourceFiles()
		.filter(({ fileName }) => !/\/node_modules\/|\.generated\.ts$/.test(fileName));
	// Creating the checker binds every name to its declaration.
	const checker = program.getTypeChecker();

	const textsByVariable = new Map();
	for (const file of files) {
		if (isTest(pathOf(file))) continue;
		if (!isFoundByName(pathOf(file))) addExports(file);
		if (!file.text.includes("defaultMessage")) continue;
		for (const variable of variablesOf(file)) {
			const texts = textsIn(variable);
			for (const text of texts) addItem(text, nameOf(text), { isText: true });
			if (texts.length) textsByVariable.set(variable, texts);
		}
	}
	for (const file of files) markReads(file, checker, textsByVariable);
}

function faultOf(item) {
	const { isRead, isTested, isText, isPassedOn, isUsedHere } = item;
	if (isRead) return undefined;
	if (isPromised(promisedExports, item.path, item.name)) return undefined;
	if (isText) return "is never shown";
	if (isTested && (isUsedHere || isPassedOn || isForTests(item.path))) return undefined;
	if (isPassedOn) return "is passed on to nobody";
	if (isUsedHere) return "is exported, but only its own file uses it";
	return isTested ? "is used by its tests only" : "is used by nobody";
}

checkBuild(".web");
checkBuild(".android", ".native");
checkBuild(".ios", ".native");

const faults = [];
for (const item of items.values()) {
	const fault = faultOf(item);
	if (fault) faults.push(`${item.path}:${item.line} ${item.name} ${fault}`);
}
for (const promise of promisedExports) {
	const isKept = [...items.values()].some(({ path, name }) => isPromised([promise], path, name));
	if (!isKept) faults.push(`${promise.folder} ${promise.name} is promised to others, but gone`);
}
for (const fault of faults) console.log(fault);
if (faults.length) {
	console.log(`\nRemove what nobody needs. What is promised stands in scripts/promisedNames.txt.`);
	process.exitCode = 1;
} else console.log("No export and no text is unused.");
