import { useRoute } from "@react-navigation/native";
import { useIntl } from "react-intl";
import { Content, Text } from "@/tessaline";
import { messages } from "../messages";
import { type RouteName, recordId, recordParams } from "../routes";

/** Stands where a screen is still to come, and says which one and what it was opened with. */
export function NotBuiltYet() {
	const { formatMessage } = useIntl();
	const { name, params } = useRoute();
	const { [recordParams[name as RouteName] ?? ""]: _, ...others } = (params ?? {}) as object &
		Record<string, unknown>;
	const given = Object.entries(others).filter(([, value]) => value !== undefined);
	return (
		<Content>
			<Text level="text" align="center">
				{[name, recordId(name, params)].filter(Boolean).join(" ")}
			</Text>
			<Text level="textSupporting" variation="subdued" align="center">
				{formatMessage(messages.stillToCome)}
			</Text>
			{given.map(([key, value]) => (
				<Text key={key} level="textSupporting" variation="subdued">
					{`${key}: ${JSON.stringify(value)}`}
				</Text>
			))}
		</Content>
	);
}
