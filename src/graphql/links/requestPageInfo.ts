import type { DocumentNode } from "@apollo/client";
import { type FieldNode, type OperationDefinitionNode, parse, visit } from "graphql";

const CURSOR_ALIAS = /^rest\d+$/;

/** Whether a field of a result is the `pageInfo` that was added to a marked list. */
export const isAddedPageInfo = (fieldName: string): boolean => CURSOR_ALIAS.test(fieldName);

/**
 * What is added for a marked list, as a query: the cursor's variable, the argument that uses it, and the list's
 * `pageInfo`, whose alias tells which variable belongs to the list.
 */
function parsePageFields(alias: string): OperationDefinitionNode {
	const { definitions } = parse(`query ($${alias}: String) {
		list(after: $${alias}) { ${alias}: pageInfo { hasNextPage endCursor } }
	}`);
	const [operation] = definitions as readonly [OperationDefinitionNode];
	return operation;
}

function addPageInfo(document: DocumentNode): DocumentNode {
	const addedFields: OperationDefinitionNode[] = [];
	const pagedDocument = visit(document, {
		Field(field) {
			const directives = field.directives?.filter(({ name }) => name.value !== "whole") ?? [];
			const isMarked = directives.length !== (field.directives?.length ?? 0);
			if (!field.selectionSet || !isMarked) return;
			const pageFields = parsePageFields(`rest${addedFields.length}`);
			addedFields.push(pageFields);
			const [list] = pageFields.selectionSet.selections as readonly [FieldNode];
			return {
				...field,
				directives,
				arguments: [...(field.arguments ?? []), ...(list.arguments ?? [])],
				selectionSet: {
					...field.selectionSet,
					selections: [...field.selectionSet.selections, ...(list.selectionSet?.selections ?? [])],
				},
			};
		},
	});
	if (!addedFields.length) return document;
	const cursorVariables = addedFields.flatMap(
		({ variableDefinitions }) => variableDefinitions ?? [],
	);
	return visit(pagedDocument, {
		OperationDefinition: (operation) => ({
			...operation,
			variableDefinitions: [...(operation.variableDefinitions ?? []), ...cursorVariables],
		}),
	});
}

/** The documents with their `pageInfo`. The originals are constants, so each is converted only once. */
const pagedDocuments = new WeakMap<DocumentNode, DocumentNode>();

/**
 * The service doesn't know `@whole`: each marked list gets a cursor variable and its `pageInfo` instead. Returns the
 * same document if no list is marked.
 */
export function requestPageInfo(document: DocumentNode): DocumentNode {
	const pagedDocument = pagedDocuments.get(document) ?? addPageInfo(document);
	pagedDocuments.set(document, pagedDocument);
	return pagedDocument;
}
