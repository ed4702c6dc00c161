import { readdirSync, readFileSync } from "node:fs";
import { join } from "node:path";
import {
	type DefinitionNode,
	type FragmentDefinitionNode,
	type GraphQLInputType,
	getNamedType,
	getNullableType,
	isAbstractType,
	isEnumType,
	isInputObjectType,
	isListType,
	isNonNullType,
	isObjectType,
	Kind,
	type OperationDefinitionNode,
	parse,
	print,
	type SelectionSetNode,
	TypeInfo,
	typeFromAST,
	visit,
	visitWithTypeInfo,
} from "graphql";
import { businessNamed } from "./core/business";
import { definitions } from "./core/features";
import { idOf } from "./core/records";
import { runOperation, schema } from "./core/schema";

const SOURCE_FOLDER = join(__dirname, "../src");
const sourceFiles = readdirSync(SOURCE_FOLDER, { recursive: true })
	.map(String)
	.filter((file) => /(?<!\.(test|generated|d))\.tsx?$/.test(file));

const parseErrors: string[] = [];

/** The definitions in a file's GraphQL documents. Interpolations are removed: they are fragments of other files. */
const definitionsIn = (file: string): DefinitionNode[] =>
	[...readFileSync(join(SOURCE_FOLDER, file), "utf8").matchAll(/\bgql(?:<[^`]*>)?\(?\s*`([^`]*)`/g)]
		.map(([, text = ""]) => text.replace(/\$\{[^}]*\}/g, ""))
		// `@whole` is a directive of the app, which then fetches all pages of such a list.
		.map((text) =>
			text.replace(
				/(?:\(([^)]*)\))? @whole\b([^{]*)\{/g,
				(_, given = "", more) => `(${given} after: "")${more}{ pageInfo { hasNextPage endCursor }`,
			),
		)
		.filter((text) => text.trim())
		.flatMap((text) => {
			try {
				return parse(text).definitions;
			} catch (error) {
				parseErrors.push(`${file}: ${error}`);
				return [];
			}
		});

const documents = sourceFiles.map((file) => ({ file, definitions: definitionsIn(file) }));
const fragmentsIn = (definitions: DefinitionNode[]) =>
	definitions.filter((d): d is FragmentDefinitionNode => d.kind === Kind.FRAGMENT_DEFINITION);
const allFragments = documents.flatMap(({ definitions }) => fragmentsIn(definitions));

/** The operation with all fragments that it uses. Fragments of its own file take precedence. */
function printWithFragments(
	operation: OperationDefinitionNode,
	ownFragments: FragmentDefinitionNode[],
): string {
	const used = new Map<string, FragmentDefinitionNode>();
	const collect = (node: DefinitionNode) =>
		visit(node, {
			FragmentSpread({ name: { value: name } }) {
				const fragment = [...ownFragments, ...allFragments].find((f) => f.name.value === name);
				if (!fragment || used.has(name)) return;
				used.set(name, fragment);
				collect(fragment);
			},
		});
	collect(operation);
	return [operation, ...used.values()].map(print).join("\n");
}

const business = businessNamed("every-query");
const me = business.db.getOrThrow("User", idOf("User", "maya"));
const firstIdOf = (type: string) => business.db.has(type) && business.db.all(type)[0]?.id;

function sampleValue(type: GraphQLInputType, hint: string): unknown {
	const inner = getNullableType(type);
	if (isListType(inner)) return [sampleValue(inner.ofType, hint)];
	if (isEnumType(inner)) return inner.getValues()[0]?.value;
	if (isInputObjectType(inner))
		return Object.fromEntries(
			Object.values(inner.getFields())
				.filter((field) => isNonNullType(field.type))
				.map((field) => [field.name, sampleValue(field.type, field.name)]),
		);
	const kind = hint.replace(/Ids?$/, "").replace(/^./, (first) => first.toUpperCase());
	const samples: Record<string, unknown> = {
		EncodedId: firstIdOf(kind) || me.id,
		ISO8601DateTime: business.now().toISOString(),
		ISO8601Date: business.now().toISOString().slice(0, 10),
		Boolean: true,
		Int: 10,
		Float: 10,
		String: hint === "day" ? business.now().toDateString() : "a",
	};
	return samples[getNamedType(inner).name];
}

/**
 * For each variable, the argument that it is passed to, or for an `id` the type of the record: `job(id: …)`
 * needs a job's id.
 */
function argumentNamesOf(operation: OperationDefinitionNode): Record<string, string> {
	const names: Record<string, string> = {};
	const info = new TypeInfo(schema);
	visit(
		operation,
		visitWithTypeInfo(info, {
			Argument({ name, value }) {
				if (value.kind !== Kind.VARIABLE) return;
				const returned = getNamedType(info.getFieldDef()?.type);
				names[value.name.value] = name.value === "id" && returned ? returned.name : name.value;
			},
		}),
	);
	return names;
}

const operationsIn = (definitions: DefinitionNode[]) =>
	definitions.filter((d): d is OperationDefinitionNode => d.kind === Kind.OPERATION_DEFINITION);

const queries = documents.flatMap(({ file, definitions }) =>
	operationsIn(definitions)
		.filter((operation) => operation.operation === "query")
		.map((operation) => ({
			name: `${operation.name?.value} in ${file}`,
			query: printWithFragments(operation, fragmentsIn(definitions)),
			variables: Object.fromEntries(
				(operation.variableDefinitions ?? []).map(({ variable, type }) => {
					const name = variable.name.value;
					const input = typeFromAST(schema, type as never) as GraphQLInputType | undefined;
					return [name, input && sampleValue(input, argumentNamesOf(operation)[name] ?? name)];
				}),
			),
		})),
);

test("every document can be read", () => expect(parseErrors).toEqual([]));

/**
 * The types for which the app may have fragments. A service refuses a whole document for one type name that it doesn't
 * know, and only these names are agreed on. The fields of other types are written in place, which needs no name.
 */
const AGREED_TYPES = `
	Account AccountUnsafe AiAssistantMessage ArrivalWindowsSettingsEditPayload Assessment CallToAction Card
	CardHolder Client ClientContact ClientEmail ClientPhoneNumber CompanyDetails Conversation CustomFieldInterface
	DetailedTransaction Event Expense Experiment File Flag Form FormItemGroup FormQuestionInterface FormSection
	GeoPoint GlobalMessage ImageVariant Invoice InvoiceAmounts InvoiceBillingAddress InvoicePaymentRecordAllocation
	Job LineItemInterface MessageInterface MessageTemplate MoneyManagementAccount MoneyManagementTransaction
	NoteFileInterface NoteFileInterfaceConnection NoteInterface PaymentRecordInterface ProductOrService Property
	Quote QuoteComment QuoteLayoutSections ReplyToOwner Request Review SMSMessage Submission Task TaxDetails
	TimeSheetEntry UpdateNotificationPayload UploadAuthorizationInterface User UserConnection Visit VisitsInfo
	WisetackFinanced
`;

test("fragments only name types that are agreed on", () => {
	const agreedTypes = AGREED_TYPES.split(/\s+/);
	const astray = allFragments
		// These never leave the phone.
		.filter(({ name }) => !["DayList", "WaitingNotes"].includes(name.value))
		.filter(({ typeCondition }) => !agreedTypes.includes(typeCondition.name.value))
		.map(({ name, typeCondition }) => `${name.value} on ${typeCondition.name.value}`);
	expect(astray).toEqual([]);
});

/** The cache relies on this: it can't look up types that are newer than the app. */
test("a fragment on a union or an interface is only used where every possible type belongs to it", () => {
	const astray: string[] = [];
	for (const { file, definitions } of documents) {
		const info = new TypeInfo(schema);
		const check = (name = "") => {
			const type = schema.getType(name);
			const around = info.getParentType();
			if (!around || !isAbstractType(type) || type === around) return;
			if (isAbstractType(around) || !schema.isSubType(type, around))
				astray.push(`${name} inside ${around} in ${file}`);
		};
		const visitor = {
			SelectionSet({ selections }: SelectionSetNode) {
				for (const one of selections) {
					if (one.kind === Kind.INLINE_FRAGMENT) check(one.typeCondition?.name.value);
					if (one.kind !== Kind.FRAGMENT_SPREAD) continue;
					const fragment = allFragments.find(({ name }) => name.value === one.name.value);
					check(fragment?.typeCondition.name.value);
				}
			},
		};
		for (const definition of definitions) visit(definition, visitWithTypeInfo(info, visitor));
	}
	expect(astray).toEqual([]);
});

test("the service implements every mutation that the app sends", () => {
	const sentMutations = documents.flatMap(({ file, definitions }) =>
		operationsIn(definitions)
			.filter(({ operation }) => operation === "mutation")
			.flatMap(({ selectionSet }) => selectionSet.selections)
			.map((field) => `${"name" in field && field.name.value} in ${file}`),
	);
	expect(sentMutations.length).toBeGreaterThan(0);
	expect(
		sentMutations.filter((name) => !definitions.mutation()?.[name.split(" ")[0] ?? ""]),
	).toEqual([]);
});

test("everything that a feature of the service defines is in its schema", () => {
	const fieldsOf = (type: string) => {
		const found = schema.getType(type);
		return isObjectType(found) ? Object.keys(found.getFields()) : [];
	};
	const definedMembers = {
		Query: definitions.query(),
		Mutation: definitions.mutation(),
		Subscription: definitions.subscription(),
		...definitions.fields(),
	};
	const astray = Object.entries(definedMembers).flatMap(([type, members]) =>
		Object.keys(members ?? {})
			.filter((name) => !fieldsOf(type).includes(name))
			.map((name) => `${type}.${name}`),
	);
	expect(astray).toEqual([]);
});

test.each(queries)("the service answers $name", async ({ query, variables }) => {
	const context = {
		business,
		db: business.db,
		me,
		now: business.now(),
		headers: { host: "localhost" },
		claims: { use: "access", business: business.key, exp: 0 } as const,
	};
	const { errors } = await runOperation({ query, variables }, context);
	expect(errors?.map(({ message, path }) => `${path?.join(".") ?? ""} ${message}`)).toBeUndefined();
});
