import { useEffect, useState } from "react";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { buildThemedStyles, Glimmer } from "@/tessaline";
import { messages } from "./messages";

/** An answer that comes sooner needs no placeholder. */
const PATIENCE = 100;

/** Grey bars where the client's name, balance and details are about to stand. */
export function ClientPlaceholder() {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const [isShown, setIsShown] = useState(false);
	useEffect(() => {
		const timer = setTimeout(() => setIsShown(true), PATIENCE);
		return () => clearTimeout(timer);
	}, []);
	if (!isShown) return null;
	return (
		<View accessible accessibilityLabel={formatMessage(messages.loadingA11yLabel)}>
			<View style={styles.header}>
				<Glimmer width="55%" height={26} />
				<Glimmer width="28%" height={14} />
				<Glimmer width="22%" height={20} />
			</View>
			{[0, 1].map((band) => (
				<View key={band} style={styles.band}>
					<Glimmer width="45%" height={18} />
					<Glimmer width="25%" height={14} />
					<Glimmer width="60%" height={16} />
				</View>
			))}
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	header: {
		height: 156,
		paddingTop: tokens["space-smaller"],
		paddingHorizontal: tokens["space-base"],
		rowGap: tokens["space-slim"],
		backgroundColor: tokens["color-surface"],
		borderBottomWidth: tokens["border-base"],
		borderBottomColor: tokens["color-border"],
	},
	band: {
		padding: tokens["space-base"],
		rowGap: tokens["space-slim"],
		backgroundColor: tokens["color-surface"],
		borderBottomWidth: tokens["space-small"],
		borderBottomColor: tokens["color-surface--background"],
	},
}));
