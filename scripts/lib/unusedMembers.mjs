import ts from "typescript";
import { pathOf } from "./builds.mjs";
import { alternativesOf } from "./memberMarks.mjs";

/** The function that returns this object, as `() => ({ title })` does. */
function functionReturning(object) {
	let node = object.parent;
	while (ts.isParenthesizedExpression(node) || ts.isConditionalExpression(node)) node = node.parent;
	if (!ts.isReturnStatement(node) && !ts.isArrowFunction(node)) return undefined;
	while (!ts.isFunctionLike(node)) node = node.parent;
	// React reads what these return.
	const isForReact =
		ts.isClassLike(node.parent) ||
		ts.isPropertyDeclaration(node.parent) ||
		node.parent.expression?.text === "useImperativeHandle";
	return isForReact ? undefined : node;
}

/** Whether a member only says that it must be missing: `error?: never`. */
const isForbidden = (type) =>
	alternativesOf(type).every(({ flags }) => flags & (ts.TypeFlags.Never | ts.TypeFlags.Undefined));

/** Types that aren't the type of an object of ours, but describe another one: a library's, or any with these members. */
const isDescription = (node) =>
	ts.isModuleDeclaration(node) ||
	ts.isTypeParameterDeclaration(node) ||
	ts.isHeritageClause(node) ||
	(ts.isTypeReferenceNode(node) && /^(Extract|Exclude)$/.test(node.typeName.text));

/** The interface, type, function or variable in which a member is declared. */
function ownerOf(member) {
	let node = member.parent;
	while (!ts.isSourceFile(node) && !ts.isIdentifier(node.name ?? node)) node = node.parent;
	return node.name?.text;
}

/** Lists the members that these files declare and nobody uses. */
export function findUnusedMembers(files, checker, { readMembers, setMembers, options }) {
	const faults = [];
	function add(member, fault) {
		// Such as `__typename`, by which the cache knows a record's type.
		if (member.name.text.startsWith("__")) return;
		const file = member.getSourceFile();
		const line = file.getLineAndCharacterOfPosition(member.name.getStart(file)).line + 1;
		const name = [ownerOf(member), member.name.text].filter(Boolean).join(".");
		faults.push({ path: pathOf(file), line, name, fault });
	}

	function visitDeclared(member) {
		if (isForbidden(checker.getTypeAtLocation(member))) return;
		if (!readMembers.has(member)) add(member, "is never read");
		else if (options.has(member) && member.questionToken && !setMembers.has(member))
			add(member, "is never set");
	}

	/**
	 * The members of returned objects, by the outermost function and their name: if it makes similar objects in several
	 * places, the type checker knows their readers for one of them only.
	 */
	const returnedMembers = new Map();
	function visitReturned(object, outermost) {
		const returningFunction = functionReturning(object);
		if (!returningFunction) return;
		const type = checker.getSignatureFromDeclaration(returningFunction).getReturnType();
		const results = alternativesOf(checker.getAwaitedType(type) ?? type);
		for (const member of object.properties) {
			const name = member.name?.text;
			// If the function declares its type, that type's members are looked at instead.
			const isInType = results.some((result) =>
				checker.getPropertyOfType(result, name ?? "")?.declarations?.includes(member),
			);
			if (!isInType) continue;
			const key = `${pathOf(object.getSourceFile())} ${outermost.pos} ${name}`;
			returnedMembers.set(key, [...(returnedMembers.get(key) ?? []), member]);
		}
	}

	function visit(node, outermost) {
		if (isDescription(node)) return;
		if (ts.isPropertySignature(node) || ts.isMethodSignature(node)) visitDeclared(node);
		if (ts.isObjectLiteralExpression(node)) visitReturned(node, outermost);
		ts.forEachChild(node, (child) => visit(child, outermost));
	}
	for (const file of files) for (const statement of file.statements) visit(statement, statement);
	for (const members of returnedMembers.values())
		if (!members.some((member) => readMembers.has(member)))
			add(members[0], "is returned, but never read");
	return faults;
}
