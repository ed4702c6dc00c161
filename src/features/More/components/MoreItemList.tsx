import { View } from "react-native";
import { buildThemedStyles } from "@/tessaline";
import { MoreListItem } from "./MoreListItem";
import { type MenuItem, placeholders } from "./types";

interface MoreItemListProps {
	menuItems: MenuItem[];
	loading: boolean;
}

export function MoreItemList({ menuItems, loading }: MoreItemListProps) {
	const styles = useStyles();
	return (
		<View style={styles.list}>
			{(loading ? placeholders : menuItems).map((item, at) => (
				<MoreListItem key={at} {...item} />
			))}
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	list: { gap: tokens["space-small"], marginVertical: tokens["space-small"] },
}));
