import {
	type GraphQLFieldResolver,
	type GraphQLNamedType,
	type GraphQLOutputType,
	type GraphQLResolveInfo,
	getNamedType,
	getNullableType,
	isAbstractType,
	isListType,
	isNonNullType,
	isObjectType,
} from "graphql";
import { notImplemented, UserError } from "./errors";
import { definitions } from "./features";
import { pageOf } from "./page";
import { canRead, checkRight, isHiddenAmount, readableRows } from "./rights";
import { selectRecords } from "./select";
import type { Context, Fields, Row } from "./types";

const lowerCaseFirst = (name: string) => name[0]!.toLowerCase() + name.slice(1);
const singularOf = (name: string) =>
	name
		.replace(/ies$/, "y")
		.replace(/(sses|xes)$/, (ending) => ending.slice(0, -2))
		.replace(/s$/, "");

const isConnection = (type: GraphQLOutputType) => getNamedType(type).name.endsWith("Connection");
const isList = (type: GraphQLOutputType) => isListType(getNullableType(type)) || isConnection(type);

/** The type of a field's records: `Client` for `ClientConnection`. */
function recordTypeOf(type: GraphQLOutputType): GraphQLNamedType {
	const namedType = getNamedType(type);
	if (!isObjectType(namedType) || !isConnection(type)) return namedType;
	const { nodes, edges } = namedType.getFields();
	if (nodes) return getNamedType(nodes.type);
	const edgeType = edges && getNamedType(edges.type);
	const node = isObjectType(edgeType) ? edgeType.getFields().node : undefined;
	return node ? getNamedType(node.type) : namedType;
}

/** The types of the records that a field may return: for a union or an interface, all of its types with records. */
function storedTypesOf({ returnType, schema }: GraphQLResolveInfo, { db }: Context): string[] {
	const type = recordTypeOf(returnType);
	const types = isAbstractType(type) ? schema.getPossibleTypes(type) : [type];
	return types.map(({ name }) => name).filter(db.has);
}

/** Converts a list to the field's type: a page or a list. */
const completeList = (list: unknown[], type: GraphQLOutputType, args: Fields, context: Context) =>
	isConnection(type) ? pageOf(list, args, context.business.settings.pageSize) : list;

/** Converts a value to the field's type, without what the user may not read. */
function completeValue(
	value: unknown,
	type: GraphQLOutputType,
	args: Fields,
	context: Context,
): unknown {
	if (Array.isArray(value)) return completeList(readableRows(value, context), type, args, context);
	if (!isNonNullType(type)) return canRead(value, context) ? (value ?? null) : null;
	if (value != null) return value;
	if (isConnection(type)) return pageOf([]);
	if (isList(type)) return [];
	return getNamedType(type).name === "Boolean" ? false : null;
}

/** The same for stored records, which no feature has filtered or sorted yet by the field's arguments. */
function selectAndComplete(
	value: unknown,
	type: GraphQLOutputType,
	args: Fields,
	context: Context,
): unknown {
	if (!Array.isArray(value) || !Object.keys(args).length)
		return completeValue(value, type, args, context);
	const records = readableRows(value, context) as Row[];
	return completeList(selectRecords(records, args, context), type, args, context);
}

/**
 * The records that belong to this one: those with the ids in its `clientId` or `assignedUserIds`, or those that have its
 * id, as in their `visitId`.
 */
function findRelatedRecords(source: Row, info: GraphQLResolveInfo, context: Context): unknown {
	const { db } = context;
	const { fieldName, returnType } = info;
	if (`${fieldName}Id` in source) return db.get(source[`${fieldName}Id`]) ?? null;
	const ids = source[`${singularOf(fieldName)}Ids`];
	if (ids) return ids.map(db.get).filter(Boolean);
	if (!source.id || !source.__typename || !isList(returnType)) return undefined;
	const idField = `${lowerCaseFirst(source.__typename)}Id`;
	return storedTypesOf(info, context).flatMap((type) => db.where(type, idField, source.id));
}

/** The records for a query that no feature defines, if its type makes clear which are meant. */
function findQueriedRecords(args: Fields, context: Context, info: GraphQLResolveInfo): unknown {
	const { db } = context;
	const types = storedTypesOf(info, context);
	if (types.length && isList(info.returnType)) return types.flatMap((type) => db.all(type));
	if (types.length && args.id) {
		const record = db.get(args.id);
		return record && types.includes(record.__typename) ? record : null;
	}
	throw notImplemented(`query ${info.fieldName}`);
}

function resolveQuery(args: Fields, context: Context, info: GraphQLResolveInfo): unknown {
	const { fieldName, returnType } = info;
	const query = definitions.query()[fieldName];
	if (!query) {
		const records = findQueriedRecords(args, context, info);
		return selectAndComplete(records, returnType, args, context);
	}
	const result = query(args, context);
	if (result instanceof Promise) return result;
	return completeValue(result, returnType, args, context);
}

async function resolveMutation(args: Fields, context: Context, { fieldName }: GraphQLResolveInfo) {
	const { requestedUserErrors } = context;
	if (requestedUserErrors)
		return {
			userErrors: requestedUserErrors,
			errors: requestedUserErrors,
			redemptionErrors: requestedUserErrors,
		};
	const mutate = definitions.mutation()[fieldName];
	if (!mutate) throw notImplemented(`mutation ${fieldName}`);
	try {
		checkRight(fieldName, args, context);
		return (await mutate(args, context)) ?? {};
	} catch (error) {
		if (!(error instanceof UserError)) throw error;
		const userErrors = [{ path: error.path, message: error.message }];
		// Some payloads call them `errors`.
		return { userErrors, errors: userErrors };
	}
}

function resolveSubscription(
	source: Row,
	args: Fields,
	context: Context,
	{ fieldName }: GraphQLResolveInfo,
): unknown {
	const payload = source[fieldName];
	const selectPayload = definitions.subscription()[fieldName];
	return selectPayload ? selectPayload(payload, args, context) : payload;
}

function resolveRecordField(
	source: Row,
	args: Fields,
	context: Context,
	info: GraphQLResolveInfo,
): unknown {
	const { fieldName, returnType, parentType } = info;
	if (isHiddenAmount(parentType.name, String(returnType), context)) return null;
	const fields = definitions.fields();
	const computeField =
		fields[parentType.name]?.[fieldName] ??
		(source.answeredAs && fields[source.__typename]?.[fieldName]);
	if (computeField)
		return completeValue(computeField(source, args, context), returnType, args, context);
	const storedValue = source[fieldName];
	const value = storedValue === undefined ? findRelatedRecords(source, info, context) : storedValue;
	return selectAndComplete(value, returnType, args, context);
}

/** Resolves every field of the schema: by what the features define, or else by the records' own fields. */
export const resolve: GraphQLFieldResolver<Row, Context> = (source, args, context, info) => {
	if (info.fieldName === "ping") return true;
	switch (info.parentType.name) {
		case "Query":
			return resolveQuery(args, context, info);
		case "Mutation":
			return resolveMutation(args, context, info);
		case "Subscription":
			return resolveSubscription(source, args, context, info);
	}
	const value = resolveRecordField(source, args, context, info);
	const isTime = getNamedType(info.returnType).name === "ISO8601DateTime";
	if (!isTime || !context.business.settings.wholeSeconds) return value;
	return typeof value === "string" ? value.replace(/\.\d+/, "") : null;
};
