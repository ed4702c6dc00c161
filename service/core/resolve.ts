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
import { pageOf, selectRecords } from "./page";
import { canRead, checkRight, isHiddenAmount, readableRows } from "./rights";
import type { Context, Fields, Row } from "./types";

const lower = (name: string) => name[0]!.toLowerCase() + name.slice(1);
const singular = (name: string) =>
	name
		.replace(/ies$/, "y")
		.replace(/(sses|xes)$/, (end) => end.slice(0, -2))
		.replace(/s$/, "");

/** The type of a field's records: `Client` for `ClientConnection`. */
function recordType(type: GraphQLOutputType): GraphQLNamedType {
	const named = getNamedType(type);
	if (isObjectType(named) && named.name.endsWith("Connection")) {
		const inside = named.getFields().nodes ?? named.getFields().edges;
		if (inside?.name === "nodes") return getNamedType(inside.type);
		const edge = inside && getNamedType(inside.type);
		const node = isObjectType(edge) ? edge.getFields().node : undefined;
		if (node) return getNamedType(node.type);
	}
	return named;
}

const isMany = (type: GraphQLOutputType) =>
	isListType(getNullableType(type)) || getNamedType(type).name.endsWith("Connection");

/** The name of an object type, or of every member of a union or an interface. */
const typeNames = (type: GraphQLNamedType, info: GraphQLResolveInfo) =>
	isAbstractType(type) ? info.schema.getPossibleTypes(type).map((t) => t.name) : [type.name];

/**
 * Converts a value to the field's type: a page, a list or a single value. With `narrowed` a list has already
 * been filtered by a feature's own function, and is only paged.
 */
function shape(
	value: unknown,
	type: GraphQLOutputType,
	args: Fields,
	context: Context,
	narrowed = false,
): unknown {
	const isConnection = getNamedType(type).name.endsWith("Connection");
	if (Array.isArray(value)) {
		const seen = readableRows(value, context) as Row[];
		const rows = !narrowed && Object.keys(args).length ? selectRecords(seen, args, context) : seen;
		return isConnection ? pageOf(rows, args, context.business.settings.pageSize) : rows;
	}
	if (!isNonNullType(type) && !canRead(value, context)) return null;
	if (value != null || !isNonNullType(type)) return value ?? null;
	if (isConnection) return pageOf([]);
	if (isMany(type)) return [];
	return getNamedType(type).name === "Boolean" ? false : null;
}

/**
 * Follows references between records: by `clientId` or `assignedUserIds` in this record, or by `visitId` in
 * the others.
 */
function follow(source: Row, info: GraphQLResolveInfo, { db }: Context): unknown {
	const { fieldName, returnType } = info;
	if (`${fieldName}Id` in source) return db.get(source[`${fieldName}Id`]) ?? null;
	const ids = source[`${singular(fieldName)}Ids`];
	if (ids) return ids.map(db.get).filter(Boolean);
	if (!source.id || !source.__typename || !isMany(returnType)) return undefined;
	const back = `${lower(source.__typename)}Id`;
	const types = typeNames(recordType(returnType), info).filter(db.has);
	return types.flatMap((type) => db.where(type, back, source.id));
}

/** Resolves a query that no feature defines, if its type makes clear which records are meant. */
function root(args: Fields, context: Context, info: GraphQLResolveInfo): unknown {
	const types = typeNames(recordType(info.returnType), info).filter(context.db.has);
	if (types.length && isMany(info.returnType)) return types.flatMap((t) => context.db.all(t));
	if (types.length && args.id) {
		const record = context.db.get(args.id);
		return record && types.includes(record.__typename) ? record : null;
	}
	throw notImplemented(`query ${info.fieldName}`);
}

async function mutate(args: Fields, context: Context, info: GraphQLResolveInfo) {
	const { requestedUserErrors } = context;
	if (requestedUserErrors)
		return {
			userErrors: requestedUserErrors,
			errors: requestedUserErrors,
			redemptionErrors: requestedUserErrors,
		};
	const run = definitions.mutation()[info.fieldName];
	if (!run) throw notImplemented(`mutation ${info.fieldName}`);
	try {
		checkRight(info.fieldName, args, context);
		return (await run(args, context)) ?? {};
	} catch (error) {
		if (!(error instanceof UserError)) throw error;
		const errors = [{ path: error.path, message: error.message }];
		// Some payloads call them `errors`.
		return { userErrors: errors, errors };
	}
}

export const resolve: GraphQLFieldResolver<Row, Context> = (source, args, context, info) => {
	const type = info.parentType.name;
	if (info.fieldName === "ping") return true;
	if (type === "Mutation") return mutate(args, context, info);
	if (type === "Query") {
		const own = definitions.query()[info.fieldName];
		if (!own) return shape(root(args, context, info), info.returnType, args, context);
		const answer = own(args, context);
		if (answer instanceof Promise) return answer;
		return shape(answer, info.returnType, args, context, true);
	}
	if (type === "Subscription") {
		const news = source[info.fieldName];
		const pick = definitions.subscription()[info.fieldName];
		return pick ? pick(news, args, context) : news;
	}
	if (isHiddenAmount(type, String(info.returnType), context)) return null;
	const ownOf = (typename: string) => definitions.fields()[typename]?.[info.fieldName];
	const own = ownOf(type) ?? (source.answeredAs && ownOf(source.__typename));
	let value = own ? own(source, args, context) : source[info.fieldName];
	if (value === undefined && !own) value = follow(source, info, context);
	const isTime = getNamedType(info.returnType).name === "ISO8601DateTime";
	if (isTime && context.business.settings.wholeSeconds) return value?.replace(/\.\d+/, "") ?? null;
	return shape(value, info.returnType, args, context, Boolean(own));
};
