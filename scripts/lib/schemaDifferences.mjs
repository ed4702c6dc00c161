import {
	concatAST,
	GraphQLError,
	getNamedType,
	getNullableType,
	getOperationAST,
	isEnumType,
	isInputObjectType,
	isLeafType,
	isListType,
	isNonNullType,
	isRequiredInputField,
	isScalarType,
	isSpecifiedScalarType,
	parse,
	ScalarLeafsRule,
	separateOperations,
	specifiedRules,
	TypeInfo,
	typeFromAST,
	validate,
	visit,
	visitWithTypeInfo,
} from "graphql";

const [pageFields] = parse(`{ list(after: "") { pageInfo { hasNextPage endCursor } } }`, {
	noLocation: true,
}).definitions[0].selectionSet.selections;

/** In place of the app's own `@whole`, the service gets a cursor and is asked whether there are more pages. */
const asSent = (document) =>
	visit(document, {
		Field(field) {
			const directives = field.directives.filter(({ name }) => name.value !== "whole");
			if (directives.length === field.directives.length) return undefined;
			const selections = [...field.selectionSet.selections, ...pageFields.selectionSet.selections];
			return {
				...field,
				directives,
				arguments: [...field.arguments, ...pageFields.arguments],
				selectionSet: { ...field.selectionSet, selections },
			};
		},
	});

/**
 * Whether a value of one type can be used as the other. Names of objects and enums don't count here: where a document
 * names them, `validate` looks for them. Enums are the same if they share a value, since the app expects newer ones.
 */
function isUsableAs(given, wanted) {
	if (isNonNullType(wanted)) return isNonNullType(given) && isUsableAs(given.ofType, wanted.ofType);
	if (isNonNullType(given)) return isUsableAs(given.ofType, wanted);
	if (isListType(given) && isListType(wanted)) return isUsableAs(given.ofType, wanted.ofType);
	if (isEnumType(given) && isEnumType(wanted))
		return given.getValues().some(({ name }) => wanted.getValue(name));
	if (isScalarType(given) && isScalarType(wanted)) return given.name === wanted.name;
	return ![given, wanted].some((type) => isListType(type) || isLeafType(type));
}

/**
 * A rule for what `validate` leaves out: the types of fields, on which the app relies, and what its variables may hold.
 * Where `validate` finds the same in a document's own values, the words are the same too, so that it is listed once.
 */
const typesAsIn = (appSchema) => (context) => {
	const otherSchema = context.getSchema();
	const own = new TypeInfo(appSchema);
	const report = (node, message) => context.reportError(new GraphQLError(message, { nodes: node }));

	function reportType(node, place, type, expected) {
		const scalar = getNamedType(expected);
		const isOwn = isScalarType(scalar) && !isSpecifiedScalarType(scalar);
		if (isOwn && !otherSchema.getType(scalar.name)) report(node, `Unknown type "${scalar}".`);
		else report(node, `${place} is "${type}", but the app expects "${expected}".`);
	}

	/** Only its type tells what a variable holds, so the app counts as sending every field and value of it. */
	function compareInputs(node, type, sent, seen = new Set()) {
		if (seen.has(sent)) return;
		seen.add(sent);
		if (isEnumType(type) && isEnumType(sent))
			for (const { name } of sent.getValues())
				if (!type.getValue(name)) report(node, `Value "${name}" does not exist in "${type}" enum.`);
		if (!isInputObjectType(type) || !isInputObjectType(sent)) return;
		const fields = type.getFields();
		const sentFields = sent.getFields();
		for (const field of Object.values(fields).filter(isRequiredInputField))
			if (!sentFields[field.name])
				report(
					node,
					`Field "${type}.${field.name}" of required type "${field.type}" was not provided.`,
				);
		for (const { name, type: expected } of Object.values(sentFields)) {
			const field = fields[name];
			if (!field) {
				report(node, `Field "${name}" is not defined by type "${type}".`);
				continue;
			}
			const wanted = isRequiredInputField(field) ? field.type : getNullableType(field.type);
			if (!isUsableAs(expected, wanted))
				reportType(node, `Field "${type}.${name}"`, field.type, expected);
			compareInputs(node, getNamedType(field.type), getNamedType(expected), seen);
		}
	}

	return visitWithTypeInfo(own, {
		OperationDefinition(node) {
			const { operation } = node;
			if (!otherSchema.getRootType(operation)) report(node, `The schema has no ${operation} type.`);
		},
		VariableDefinition(node) {
			const [type, sent] = [otherSchema, appSchema].map((schema) => typeFromAST(schema, node.type));
			compareInputs(node, getNamedType(type), getNamedType(sent));
		},
		Field(node) {
			const field = context.getFieldDef();
			const expected = own.getFieldDef()?.type;
			if (!field || !expected) return;
			const place = `"${context.getParentType()}.${field.name}"`;
			if (!isUsableAs(field.type, expected))
				reportType(node, `Field ${place}`, field.type, expected);
		},
	});
};

/** The rule above finds the same as this one, and names the place. */
const rules = specifiedRules.filter((rule) => rule !== ScalarLeafsRule);

/**
 * What the operations in the app's documents need, and the other schema lacks. Each difference comes with one file for
 * every operation that it concerns: the one where the operation or its fragment stands.
 */
export function findDifferences(appSchema, otherSchema, documents) {
	const whole = concatAST(documents.map(({ document }) => asSent(document)));
	const differences = new Map();
	for (const operation of Object.values(separateOperations(whole))) {
		const options = { maxErrors: Infinity, hideSuggestions: true };
		const errors = validate(otherSchema, operation, [...rules, typesAsIn(appSchema)], options);
		const { source } = getOperationAST(operation).loc;
		const files = new Map(errors.map((error) => [error.message, (error.source ?? source).name]));
		for (const [message, file] of files)
			differences.set(message, [...(differences.get(message) ?? []), file]);
	}
	return differences;
}
