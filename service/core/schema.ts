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
function buildSchema(document: DocumentNode) {
	const errors = validateSDL(document);
	if (errors.length) throw new Error(errors.map(String).join("\n\n"));
	return buildASTSchema(document, { assumeValidSDL: true });
}
export const schema = buildSchema(schemaDocument());

/** Instants are stored in one format, so that they can be compared as text. */
const instantType = schema.getType("ISO8601DateTime") as GraphQLScalarType;
instantType.parseValue = (value) => {
	const time = new Date(String(value));
	if (Number.isNaN(time.getTime())) throw new GraphQLError(`"${value}" is no point in time`);
	return time.toISOString();
};
instantType.parseLiteral = (node) =>
	instantType.parseValue("value" in node ? node.value : undefined);

const getNewerSchema = once(() => createNewerSchema(schema));

export interface Operation {
	query: string;
	variables?: Fields;
	operationName?: string;
}

/** A valid document, or its mistakes. */
type ParsedDocument = DocumentNode | GraphQLError[];

/** An unknown field has an error code of its own, since the stand-in schema may lack it. */
function parseDocument(text: string): ParsedDocument {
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

/** Parsed documents by their text, since the app sends the same ones again and again. */
const parsedDocuments = new Map<string, ParsedDocument>();

export const documentOf = (text: string) =>
	getOrCreate(parsedDocuments, text, () => parseDocument(text));

export async function runOperation(
	operation: Operation,
	context: Context,
	rootValue: Fields = {},
): Promise<ExecutionResult> {
	const document = documentOf(operation.query);
	if (Array.isArray(document)) return { errors: document };
	const isNewer = Boolean(context.business?.settings.newer);
	return execute({
		schema: isNewer ? getNewerSchema() : schema,
		document,
		variableValues: operation.variables,
		operationName: operation.operationName,
		contextValue: context,
		rootValue,
		fieldResolver: isNewer ? resolveNewer : resolve,
		typeResolver: isNewer ? resolveNewerType : resolveType,
	});
}
