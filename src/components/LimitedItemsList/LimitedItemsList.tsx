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

const FIRST = 50;
const STEP = 10;

/** A short list inside a card. A long one is also rendered completely, but in steps, so that it never blocks a press. */
export function LimitedItemsList<Item>({ maxItems = 100, ...list }: LimitedItemsListProps<Item>) {
	const { items } = list;
	if (items.length > maxItems) {
		recordError(`Number of list items exceeds limit. Max: ${maxItems} Given: ${items.length}`);
	}
	return <Rows {...list} from={0} count={FIRST} />;
}

interface RowsProps<Item> extends Omit<LimitedItemsListProps<Item>, "maxItems"> {
	from: number;
	count: number;
}

/** Renders some rows, and then the next ones, so that no row is rerendered for those below it. */
function Rows<Item>({ from, count, ...list }: RowsProps<Item>) {
	const { items, renderItem, keyExtractor } = list;
	const end = from + count;
	return (
		<>
			{items.slice(from, end).map((item, at) => (
				<View key={keyExtractor(item)}>
					{renderItem ? (
						renderItem(item, from + at)
					) : (
						<DefaultRow
							item={item as ListItemProps}
							index={from + at}
							isLast={from + at === items.length - 1}
						/>
					)}
				</View>
			))}
			{end < items.length ? (
				<AfterThis>
					<Rows {...list} from={end} count={STEP} />
				</AfterThis>
			) : null}
		</>
	);
}

/** Lets presses and typing be handled first. */
function AfterThis({ children }: PropsWithChildren) {
	const [isDue, setIsDue] = useState(false);
	useEffect(() => {
		const timer = setTimeout(() => startTransition(() => setIsDue(true)));
		return () => clearTimeout(timer);
	}, []);
	return isDue ? children : null;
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
