import ts from "typescript";

const { ObjectFlags, TypeFlags } = ts;

/** Types that contain themselves in ever new forms would be followed forever. */
const MAX_DEPTH = 6;

/** Code that isn't ours to change: libraries, and the types of the service's answers. */
export const isForeignFile = ({ fileName }) =>
	/\/node_modules\/|\.generated\.ts$|\.d\.ts$/.test(fileName);

export const alternativesOf = (type) => (type.isUnion() ? type.types : [type]);

const hasMembers = (type) =>
	Boolean(type.flags & (TypeFlags.Object | TypeFlags.UnionOrIntersection));

/** Whether a type belongs to a library, and none of its members can have a type of ours. */
function isForeign(type) {
	const declaration = type.symbol?.declarations?.[0];
	if (!declaration || !isForeignFile(declaration.getSourceFile())) return false;
	return !(
		type.objectFlags &
		(ObjectFlags.Reference | ObjectFlags.Instantiated | ObjectFlags.Mapped)
	);
}

/**
 * Remembers which members of objects are read, and which are set. A member is known by its declaration: a line of an
 * interface or of an object. Where an object gets another type, both types' members are followed.
 */
export function createMemberMarks(checker) {
	const readMembers = new Set();
	const setMembers = new Set();
	const markAs = (marked) => (member) => {
		for (const declaration of member?.declarations ?? []) marked.add(declaration);
	};
	const markRead = markAs(readMembers);
	const markSet = markAs(setMembers);

	const typeOf = (member) => checker.getTypeOfSymbol(member);
	const argumentsOf = (type) => [
		...(type.objectFlags & ObjectFlags.Reference ? checker.getTypeArguments(type) : []),
		...(type.aliasTypeArguments ?? []),
	];

	/** Whether code that gets such a value can do anything with it: it may be sent, stored or printed. */
	function isOpen(type) {
		if (type.flags & (TypeFlags.Any | TypeFlags.Unknown | TypeFlags.NonPrimitive)) return true;
		if (!(type.flags & TypeFlags.Object)) return false;
		const parts = [
			type.getProperties(),
			type.getCallSignatures(),
			type.getConstructSignatures(),
			checker.getIndexInfosOfType(type),
		];
		return parts.every((part) => !part.length);
	}

	/** How deep below the first type each one was looked at: a second time is only of use if it is nearer. */
	const depths = new Map();
	function wasVisited(key, other, depth) {
		if (!depths.has(key)) depths.set(key, new Map());
		const knownDepths = depths.get(key);
		if (knownDepths.get(other) <= depth) return true;
		knownDepths.set(other, depth);
		return false;
	}

	/** Marks all members of a type, also those of the objects within it. */
	function markAll(type, mark, depth = 0) {
		if (!hasMembers(type) || depth > MAX_DEPTH || isForeign(type) || wasVisited(type, mark, depth))
			return;
		if (type.isUnionOrIntersection()) {
			for (const part of type.types) markAll(part, mark, depth);
			return;
		}
		for (const argument of argumentsOf(type)) markAll(argument, mark, depth + 1);
		// Of a library's type, such as a list, only the arguments are ours; of `Omit<Props, "title">` also the members.
		const [declaration] = type.symbol?.declarations ?? [];
		const isLibraryType = declaration && isForeignFile(declaration.getSourceFile());
		if (isLibraryType && !type.aliasSymbol) return;
		for (const member of checker.getPropertiesOfType(type)) {
			mark(member);
			markAll(typeOf(member), mark, depth + 1);
		}
		for (const anyMember of checker.getIndexInfosOfType(type))
			markAll(anyMember.type, mark, depth + 1);
		for (const call of type.getCallSignatures()) {
			markAll(call.getReturnType(), mark, depth + 1);
			// Who reads a function's result sets its options.
			const oppositeMark = mark === markRead ? markSet : markRead;
			for (const parameter of call.parameters) markAll(typeOf(parameter), oppositeMark, depth + 1);
		}
	}

	/** Marks what is read and set when a value of one type is used as another type. */
	function follow(from, to, depth = 0) {
		// `NoInfer<Type>` is the type itself.
		const [source, target] = [from, to].map((type) => type.baseType ?? type);
		if (source === target || depth > MAX_DEPTH || (!hasMembers(source) && !hasMembers(target)))
			return;
		if (isForeign(source) && isForeign(target)) return;
		if (wasVisited(source, target, depth)) return;
		if (target.flags & TypeFlags.Instantiable) return followGeneric(source, target, depth);
		if (target.isIntersection())
			for (const part of target.types)
				if (part.flags & TypeFlags.Instantiable) followGeneric(source, part, depth);
		if (isOpen(target)) return markAll(source, markRead, depth);
		if (isOpen(source)) {
			// Such as `Omit<Props, "title">`, whose members aren't known while `Props` depends on a caller.
			for (const argument of source.aliasTypeArguments ?? []) markAll(argument, markRead, depth);
			return markAll(target, markSet, depth);
		}
		if (source.isUnion()) {
			for (const alternative of source.types) follow(alternative, target, depth);
			return;
		}
		if (target.isUnion()) {
			if (target.types.includes(source)) return;
			for (const alternative of target.types) follow(source, alternative, depth);
			return;
		}
		if (!hasMembers(source) || !hasMembers(target)) return;
		followMembers(source, target, depth + 1);
		followCalls(source, target, depth + 1);
	}

	/** Code for values of any type reads the members that it requires. Without such a limit, ours may do anything. */
	function followGeneric(source, parameter, depth) {
		// A function is only passed on.
		if (source.getCallSignatures().length) return;
		const required = checker.getBaseConstraintOfType(parameter);
		const isLimited = required && !(required.flags & TypeFlags.Unknown);
		const [declaration] = parameter.symbol?.declarations ?? [];
		if (isLimited) {
			follow(source, required, depth);
			// Such as a form's values, which its fields set by their names.
			if (checker.getIndexInfosOfType(required).length) markAll(source, markSet, depth);
		}
		if (!isLimited && declaration && !isForeignFile(declaration.getSourceFile()))
			markAll(source, markRead, depth);
	}

	function followMembers(source, target, depth) {
		const [sourceArguments, targetArguments] = [source, target].map(argumentsOf);
		sourceArguments.forEach((argument, index) => {
			if (targetArguments[index]) follow(argument, targetArguments[index], depth);
		});
		// Lists and promises are the same in all that matters here.
		if (source.target && source.target === target.target) return;
		if (checker.isArrayLikeType(source) && checker.isArrayLikeType(target)) return;

		const [anyMember] = checker.getIndexInfosOfType(target);
		if (anyMember) {
			markAll(source, markRead, depth);
			for (const member of checker.getPropertiesOfType(source))
				follow(typeOf(member), anyMember.type, depth);
		}
		const isDictionary = checker.getIndexInfosOfType(source).length > 0;
		for (const member of checker.getPropertiesOfType(target)) {
			const sourceMember = checker.getPropertyOfType(source, member.name);
			if (!sourceMember) {
				if (isDictionary) markSet(member);
				continue;
			}
			const isSame = sourceMember.declarations?.every((declaration) =>
				member.declarations?.includes(declaration),
			);
			if (!isSame) {
				markRead(sourceMember);
				markSet(member);
			}
			follow(typeOf(sourceMember), typeOf(member), depth);
		}
	}

	function followCalls(source, target, depth) {
		const [sourceCall] = source.getCallSignatures();
		const [targetCall] = target.getCallSignatures();
		if (!sourceCall || !targetCall || sourceCall === targetCall) return;
		sourceCall.parameters.forEach((parameter, index) => {
			const targetParameter = targetCall.parameters[index];
			if (targetParameter) follow(typeOf(targetParameter), typeOf(parameter), depth);
		});
		follow(sourceCall.getReturnType(), targetCall.getReturnType(), depth);
	}

	return {
		readMembers,
		setMembers,
		markRead,
		markSet,
		isOpen,
		follow,
		markAllRead: (type) => markAll(type, markRead),
		markAllSet: (type) => markAll(type, markSet),
	};
}
