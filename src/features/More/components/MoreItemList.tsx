import { View } from "react-native";
import { buildThemedStyles } from "@/tessaline";
import { MoreListItem } from "./MoreListItem";
import { type MenuItem, placeholderItems } from "./types";

interface MoreItemListProps {
	menuItems: MenuItem[];
	loading: boolean;
}

export function MoreItemList({ menuItems, loading }: MoreItemListProps) {
	const styles = useStyles();
	const items = loading ? placeholderItems : menuItems;
	return (
		<View style={styles.list}>
			{items.map((item, index) => (
				<MoreListItem key={index} {...item} />
			))}
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	list: { gap: tokens["space-small"], marginVertical: tokens["space-small"] },
}));
