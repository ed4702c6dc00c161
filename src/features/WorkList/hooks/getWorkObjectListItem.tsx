import type { IntlShape } from "react-intl";
import { Platform } from "react-native";
import type { ListItemProps } from "@/components/List";
import { TYPE_CLIENT, TYPE_INVOICE, TYPE_JOB, TYPE_QUOTE, TYPE_REQUEST } from "@/navigation/routes";
import { type IconName, Text } from "@/tessaline";
import { getStatusLabel } from "@/utils/getStatusLabel";

interface SecondaryText {
	/** A function is called when the row renders: a client's 1,000 rows have 1,000 dates to format. */
	secondaryText: string | (() => string);
}

/** The second line of a row, cut off at its end. */
export function renderSecondaryContent(data?: SecondaryText) {
	if (!data) return null;
	const { secondaryText } = data;
	return (
		<Text
			level="textSupporting"
			variation="subdued"
			maxLines="single"
			selectable={Platform.OS !== "android"}
		>
			{typeof secondaryText === "function" ? secondaryText() : secondaryText}
		</Text>
	);
}

interface WorkObjectListItem extends SecondaryText {
	id: string;
	status?: string | null;
	/** "Client", "Job" …, which also selects the row's icon. */
	type: string;
	primaryText: string;
	iconOverride?: IconName;
	/** Without it, the status isn't shown. */
	formatMessage?: IntlShape["formatMessage"];
	navigationHandler: () => void;
}

/** The row of a client or of a piece of work, wherever there is a list of them. */
export function getWorkObjectListItem({
	id,
	status,
	type,
	primaryText,
	secondaryText,
	iconOverride,
	formatMessage,
	navigationHandler,
}: WorkObjectListItem): ListItemProps {
	const statusLabel =
		status && formatMessage ? getStatusLabel(status, formatMessage, type) : undefined;
	return {
		id: `${type}-${id}`,
		primaryText,
		firstColumn: { iconName: iconOverride ?? (type.toLowerCase() as IconName) },
		lastColumn: statusLabel || undefined,
		onPress: navigationHandler,
		content: { data: { secondaryText }, render: renderSecondaryContent },
		observabilityLabel: "WORK_LIST_ITEM",
	};
}

/** Leaves out missing parts and their separators. */
export const joinSecondaryTextArray = (parts: readonly (string | null | undefined)[]): string =>
	parts.filter(Boolean).join(" | ");

type NavigationType =
	| typeof TYPE_CLIENT
	| typeof TYPE_INVOICE
	| typeof TYPE_JOB
	| typeof TYPE_QUOTE
	| typeof TYPE_REQUEST;

const navigationTypes = new Map<string, NavigationType>([
	["Client", TYPE_CLIENT],
	["Invoice", TYPE_INVOICE],
	["Job", TYPE_JOB],
	["Quote", TYPE_QUOTE],
	["Request", TYPE_REQUEST],
]);

/** The name of that type for opening a record. */
export const getNavigationTypeForWorkObject = (typeName: string) => navigationTypes.get(typeName);
