import {
	buildASTSchema,
	type DocumentNode,
	type ExecutionResult,
	execute,
	GraphQLError,
	type GraphQLScalarType,
	parse,
	validate,
} from "graphql";
import { validateSDL } from "graphql/validation/validate";
import { once, schemaDocument } from "./features";
import { createNewerSchema, resolveNewer, resolveNewerType, resolveType } from "./newerService";
import { getOrCreate } from "./records";
import { resolve } from "./resolve";
import type { Context, Fields } from "./types";

/** Reports the files of every mistake, e.g. if two features define the same type or field. */
function build(document: DocumentNode) {
	const errors = validateSDL(document);
	if (errors.length) throw new Error(errors.map(String).join("\n\n"));
	return buildASTSchema(document, { assumeValidSDL: true });
}
export const schema = build(schemaDocument());

/** Instants are stored in one format, so that they can be compared as text. */
const instant = schema.getType("ISO8601DateTime") as GraphQLScalarType;
instant.parseValue = (value) => {
	const time = new Date(String(value));
	if (Number.isNaN(time.getTime())) throw new GraphQLError(`"${value}" is no point in time`);
	return time.toISOString();
};
instant.parseLiteral = (node) => instant.parseValue("value" in node ? node.value : undefined);

const newerSchema = once(() => createNewerSchema(schema));

export interface Operation {
	query: string;
	variables?: Fields;
	operationName?: string;
}

const checked = new Map<string, DocumentNode | GraphQLError[]>();

/** Parses and checks a document. An unknown field has a code of its own, since the stand-in schema may lack it. */
function check(text: string): DocumentNode | GraphQLError[] {
	let document: DocumentNode;
	try {
		document = parse(text);
	} catch (error) {
		return [error as GraphQLError];
	}
	const errors = validate(schema, document);
	if (!errors.length) return document;
	return errors.map((error) => {
		const code = error.message.startsWith("Cannot query field") ? "undefinedField" : "invalid";
		return new GraphQLError(error.message, { nodes: error.nodes, extensions: { code } });
	});
}

export const documentOf = (text: string) => getOrCreate(checked, text, () => check(text));

export async function runOperation(
	operation: Operation,
	context: Context,
	rootValue: Fields = {},
): Promise<ExecutionResult> {
	const document = documentOf(operation.query);
	if (Array.isArray(document)) return { errors: document };
	const isNewer = Boolean(context.business?.settings.newer);
	return execute({
		schema: isNewer ? newerSchema() : schema,
		document,
		variableValues: operation.variables,
		operationName: operation.operationName,
		contextValue: context,
		rootValue,
		fieldResolver: isNewer ? resolveNewer : resolve,
		typeResolver: isNewer ? resolveNewerType : resolveType,
	});
}
