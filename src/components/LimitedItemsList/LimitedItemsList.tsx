import {
	type PropsWithChildren,
	type ReactNode,
	startTransition,
	useEffect,
	useState,
} from "react";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { ListItem, type ListItemProps } from "@/components/List";
import { buildThemedStyles } from "@/tessaline";
import { recordError } from "@/utils/logging";
import { messages } from "./messages";

interface LimitedItemsListProps<Item> {
	items: readonly Item[];
	/** By default, each item is a row of the app's list. */
	renderItem?: (item: Item, index: number) => ReactNode;
	keyExtractor: (item: Item) => string;
	/** More items than this are logged, but still rendered. */
	maxItems?: number;
}

const INITIAL_ROW_COUNT = 50;
const ROWS_PER_STEP = 10;

/** A short list inside a card. A long one is also rendered completely, but in steps, so that it never blocks a press. */
export function LimitedItemsList<Item>({ maxItems = 100, ...list }: LimitedItemsListProps<Item>) {
	const { items } = list;
	if (items.length > maxItems) {
		recordError(`Number of list items exceeds limit. Max: ${maxItems} Given: ${items.length}`);
	}
	return <Rows {...list} firstIndex={0} count={INITIAL_ROW_COUNT} />;
}

interface RowsProps<Item> extends Omit<LimitedItemsListProps<Item>, "maxItems"> {
	firstIndex: number;
	count: number;
}

/** Renders some rows, and then the next ones, so that no row is rerendered for those below it. */
function Rows<Item>({ firstIndex, count, ...list }: RowsProps<Item>) {
	const { items, renderItem, keyExtractor } = list;
	const endIndex = firstIndex + count;
	return (
		<>
			{items.slice(firstIndex, endIndex).map((item, offset) => (
				<View key={keyExtractor(item)}>
					{renderItem ? (
						renderItem(item, firstIndex + offset)
					) : (
						<DefaultRow
							item={item as ListItemProps}
							index={firstIndex + offset}
							isLast={firstIndex + offset === items.length - 1}
						/>
					)}
				</View>
			))}
			{endIndex < items.length ? (
				<AfterPendingInput>
					<Rows {...list} firstIndex={endIndex} count={ROWS_PER_STEP} />
				</AfterPendingInput>
			) : null}
		</>
	);
}

/** Lets presses and typing be handled first. */
function AfterPendingInput({ children }: PropsWithChildren) {
	const [isVisible, setIsVisible] = useState(false);
	useEffect(() => {
		const timer = setTimeout(() => startTransition(() => setIsVisible(true)));
		return () => clearTimeout(timer);
	}, []);
	return isVisible ? children : null;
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
			importantForAccessibility="no"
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
