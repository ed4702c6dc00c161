import type { ReactNode } from "react";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { ListItem, type ListItemProps } from "@/components/List";
import { buildThemedStyles } from "@/tessaline";
import { recordError } from "@/utils/logging";
import { messages } from "./messages";

interface LimitedItemsListProps<Item> {
	items: readonly Item[];
	/** Left out, each item is drawn as a row of the app's list. */
	renderItem?: (item: Item, index: number) => ReactNode;
	keyExtractor: (item: Item) => string;
	/** Only watched: what goes beyond it is logged, and drawn all the same. */
	maxItems?: number;
}

/** A short list inside a card, drawn whole. */
export function LimitedItemsList<Item>({
	items,
	renderItem,
	keyExtractor,
	maxItems = 100,
}: LimitedItemsListProps<Item>) {
	if (items.length > maxItems) {
		recordError(`Number of list items exceeds limit. Max: ${maxItems} Given: ${items.length}`);
	}
	return items.map((item, index) => (
		<View key={keyExtractor(item)}>
			{renderItem ? (
				renderItem(item, index)
			) : (
				<DefaultRow
					item={item as ListItemProps}
					index={index}
					isLast={index === items.length - 1}
				/>
			)}
		</View>
	));
}

interface DefaultRowProps {
	item: ListItemProps;
	index: number;
	isLast: boolean;
}

function DefaultRow({ item, index, isLast }: DefaultRowProps) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	return (
		<View
			accessibilityLabel={formatMessage(messages.defaultItemA11YLabel, { index: index + 1 })}
			style={!isLast && styles.bordered}
		>
			<ListItem {...item} />
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	bordered: {
		borderBottomWidth: tokens["border-base"],
		borderBottomColor: tokens["color-border"],
	},
}));
