import {
	extendSchema,
	type GraphQLFieldResolver,
	type GraphQLSchema,
	type GraphQLTypeResolver,
	getNamedType,
	getNullableType,
	isEnumType,
	isInterfaceType,
	isListType,
	isNonNullType,
	isObjectType,
	isUnionType,
	parse,
	printType,
} from "graphql";
import { resolve } from "./resolve";
import type { Context, Row } from "./types";

/**
 * Simulates a service that is newer than the app: responses hold types and enum values that the app doesn't
 * know ("kinds"), or null ("nulls").
 */
export type NewerMode = "kinds" | "nulls";

const NEWER_VALUE = "NEWER";

/** Adds one type to each union and interface, and one value to each enum. */
export function createNewerSchema(schema: GraphQLSchema): GraphQLSchema {
	const additions = Object.values(schema.getTypeMap())
		.filter(({ name }) => !name.startsWith("__"))
		.flatMap((type) => {
			const newTypeName = `Newer${type.name}`;
			if (isEnumType(type)) return `extend enum ${type} { ${NEWER_VALUE} }`;
			if (isUnionType(type))
				return `type ${newTypeName} { ping: Boolean } extend union ${type} = ${newTypeName}`;
			if (isInterfaceType(type))
				return printType(type).replace(/^interface (\w+)/m, `type ${newTypeName} implements $1`);
			return [];
		});
	return extendSchema(schema, parse(additions.join("\n")));
}

export const resolveType: GraphQLTypeResolver<Row, Context> = (record) =>
	// Payment records have one type here and several in the schema.
	record.answeredAs ?? record.__typename;

/** The lists whose first record has the new type already, by their path in the response. */
const listsWithNewType = new WeakSet<object>();

/** Gives the new type to the first record of each list, and to every single record. */
export const resolveNewerType: GraphQLTypeResolver<Row, Context> = (
	record,
	context,
	info,
	type,
) => {
	if (context.business.settings.newer !== "kinds") return resolveType(record, context, info, type);
	// In some lists the records are in edges.
	const list = (info.path.key === "node" && info.path.prev?.prev) || info.path;
	if (listsWithNewType.has(list)) return resolveType(record, context, info, type);
	listsWithNewType.add(list);
	return `Newer${type.name}`;
};

/** Fields that no service leaves out, although the schema allows it. */
const FIELDS_WITH_VALUE = ["Account.currentUser", "Account.companyDetails"];

export const resolveNewer: GraphQLFieldResolver<Row, Context> = (source, args, context, info) => {
	const { parentType, returnType, fieldName, schema } = info;
	if (["Query", "Mutation", "Subscription"].includes(parentType.name))
		return resolve(source, args, context, info);
	const { newer } = context.business.settings;
	const hasValue =
		isNonNullType(returnType) || FIELDS_WITH_VALUE.includes(`${parentType}.${fieldName}`);
	if (newer === "nulls" && !hasValue) return null;
	if (newer === "kinds" && isEnumType(getNamedType(returnType)))
		return isListType(getNullableType(returnType)) ? [NEWER_VALUE] : NEWER_VALUE;
	// A record with a new type is a sample record: its real type resolves its fields.
	const sampleType = schema.getType(source.answeredAs ?? source.__typename);
	const isNewType = parentType.name.startsWith("Newer") && isObjectType(sampleType);
	return resolve(source, args, context, isNewType ? { ...info, parentType: sampleType } : info);
};
