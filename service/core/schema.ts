import {
	buildASTSchema,
	type DocumentNode,
	type ExecutionResult,
	execute,
	GraphQLError,
	parse,
	validate,
} from "graphql";
import { schemaText } from "./features";
import { madeOnce } from "./records";
import { resolve } from "./resolve";
import type { Context, Fields, Row } from "./types";

export const schema = buildASTSchema(parse(schemaText()));

export interface Operation {
	query: string;
	variables?: Fields;
	operationName?: string;
}

const checked = new Map<string, DocumentNode | GraphQLError[]>();

/** A wrong field is the app's fault, or one that the schema still lacks: its code says so. */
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

export const documentOf = (text: string) => madeOnce(checked, text, () => check(text));

export async function run(operation: Operation, context: Context): Promise<ExecutionResult> {
	const document = documentOf(operation.query);
	if (Array.isArray(document)) return { errors: document };
	return execute({
		schema,
		document,
		variableValues: operation.variables,
		operationName: operation.operationName,
		contextValue: context,
		rootValue: {} as Row,
		fieldResolver: resolve,
	});
}
