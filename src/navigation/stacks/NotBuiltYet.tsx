import { useRoute } from "@react-navigation/native";
import { useIntl } from "react-intl";
import { Content, Text } from "@/tessaline";
import { isRecord } from "@/utils/typeGuards";
import { messages } from "../messages";
import { type RouteName, recordId, recordParams } from "../routes";

/** Ids and points in time say which record was meant, and nothing of a person. */
const isTelling = (name: string, value: unknown) =>
	typeof value === "string" &&
	(/^id$|Id$/.test(name) || /^\d{4}-\d\d-\d\d(T[\d:.]+Z)?$/.test(value));

/** Whole records, which some forms are handed, say their kind and id. */
const recordsIn = (value: unknown, depth = 2): [kind: string, id: string][] => {
	if (!isRecord(value) || depth < 0) return [];
	const { __typename: kind, id } = value;
	if (typeof kind === "string" && typeof id === "string") return [[kind, id]];
	return Object.values(value).flatMap((inner) => recordsIn(inner, depth - 1));
};

/** Stands where a screen is still to come, and says which one and for which record. */
export function NotBuiltYet() {
	const { formatMessage } = useIntl();
	const { name, params } = useRoute();
	const others = Object.entries(params ?? {})
		.map(([param, value]) => [param, value instanceof Date ? value.toISOString() : value] as const)
		.filter(
			([param, value]) => param !== recordParams[name as RouteName] && isTelling(param, value),
		)
		.concat(recordsIn(params));
	return (
		<Content>
			<Text level="text" align="center">
				{[name, recordId(name, params)].filter(Boolean).join(" ")}
			</Text>
			<Text level="textSupporting" variation="subdued" align="center">
				{formatMessage(messages.stillToCome)}
			</Text>
			{others.map(([param, value]) => (
				<Text key={param} level="textSupporting" variation="subdued" align="center">
					{`${param}: ${value}`}
				</Text>
			))}
		</Content>
	);
}
