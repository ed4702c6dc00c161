import { useIntl } from "react-intl";
import { ActionItem, Text } from "@/tessaline";
import {
	type LinkedWorkObject,
	type LinkedWorkObjectRelation,
	type LinkedWorkObjectTypename,
	numberOf,
	openLinkedObject,
	workObjectTypeToIcon,
} from "./linkedObjects";
import { messages } from "./messages";

interface LinkedWorkObjectsActionItemProps {
	type: LinkedWorkObjectTypename;
	relation: LinkedWorkObjectRelation;
	/** All linked records of that type, at least one. */
	items: readonly LinkedWorkObject[];
	onOpenOverlay: () => void;
}

/** Opens the only record of its type, or the list of all. */
export function LinkedWorkObjectsActionItem({
	type,
	relation,
	items,
	onOpenOverlay,
}: LinkedWorkObjectsActionItemProps) {
	const { formatMessage } = useIntl();
	const [firstItem] = items;
	const label = formatMessage(messages[`${relation}${type}Label`], {
		itemCount: items.length,
		firstObjectNumber: firstItem && numberOf(firstItem),
	});
	return (
		<ActionItem
			icon={workObjectTypeToIcon(type)}
			actionIcon="link"
			onPress={() =>
				items.length === 1 && firstItem ? openLinkedObject(firstItem) : onOpenOverlay()
			}
		>
			<Text>{label}</Text>
		</ActionItem>
	);
}
