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

/** What a phone meets whose app wasn't updated: answers that hold kinds it doesn't know, or nothing. */
export type Newer = "kinds" | "nulls";

const NEWER = "NEWER";

/** With one more type in each union and interface, and one more value in each enum. */
export function makeNewer(schema: GraphQLSchema): GraphQLSchema {
	const additions = Object.values(schema.getTypeMap())
		.filter(({ name }) => !name.startsWith("__"))
		.flatMap((type) => {
			const added = `Newer${type.name}`;
			if (isEnumType(type)) return `extend enum ${type} { ${NEWER} }`;
			if (isUnionType(type))
				return `type ${added} { ping: Boolean } extend union ${type} = ${added}`;
			if (isInterfaceType(type))
				return printType(type).replace(/^interface (\w+)/m, `type ${added} implements $1`);
			return [];
		});
	return extendSchema(schema, parse(additions.join("\n")));
}

export const typeOf: GraphQLTypeResolver<Row, Context> = (record) =>
	// Payments are records of one type, which the schema tells apart.
	record.answeredAs ?? record.__typename;

const begun = new WeakSet<object>();

/** The first of each list is of the new type, and whatever stands alone. */
export const newerTypeOf: GraphQLTypeResolver<Row, Context> = (record, context, info, type) => {
	if (context.business.settings.newer !== "kinds") return typeOf(record, context, info, type);
	// The records of some lists stand in its edges.
	const list = (info.path.key === "node" && info.path.prev?.prev) || info.path;
	if (begun.has(list)) return typeOf(record, context, info, type);
	begun.add(list);
	return `Newer${type.name}`;
};

/** No business is without these. */
const vital = ["Account.currentUser", "Account.companyDetails"];

export const resolveNewer: GraphQLFieldResolver<Row, Context> = (source, args, context, info) => {
	const { parentType, returnType, fieldName, schema } = info;
	if (["Query", "Mutation", "Subscription"].includes(parentType.name))
		return resolve(source, args, context, info);
	if (context.business.settings.newer === "nulls") {
		const isVital = vital.includes(`${parentType}.${fieldName}`);
		if (!isNonNullType(returnType) && !isVital) return null;
	} else if (isEnumType(getNamedType(returnType)))
		return isListType(getNullableType(returnType)) ? [NEWER] : NEWER;
	// A record of the new type is one of ours, which knows its own fields.
	const own = schema.getType(source.answeredAs ?? source.__typename);
	const isNew = parentType.name.startsWith("Newer") && isObjectType(own);
	return resolve(source, args, context, isNew ? { ...info, parentType: own } : info);
};
