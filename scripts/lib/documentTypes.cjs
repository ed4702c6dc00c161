const { convertFactory } = require("@graphql-codegen/visitor-plugin-common");
const { Kind } = require("graphql");

const nameOf = convertFactory({});

/** Adds one type for each document: `export type TaskDocument = TypedDocumentNode<TaskQuery, TaskQueryVariables>;` */
exports.plugin = (_schema, files) => {
	const operations = files
		.flatMap(({ document }) => document.definitions)
		.filter(({ kind }) => kind === Kind.OPERATION_DEFINITION);
	const types = operations.map(({ name, operation }) => {
		const data = nameOf(name) + nameOf(operation);
		return `export type ${nameOf(name)}Document = TypedDocumentNode<${data}, ${data}Variables>;`;
	});
	return {
		prepend: types.length ? ['import type { TypedDocumentNode } from "@apollo/client";'] : [],
		content: types.join("\n"),
	};
};
