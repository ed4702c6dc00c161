import type { PropsWithChildren } from "react";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { buildThemedStyles, IconButton } from "@/tessaline";
import { messages } from "./messages";

interface Props extends PropsWithChildren {
	onDismiss: () => void;
}

/** A raised card with a cross in its corner. */
export function HomeOfferCard({ onDismiss, children }: Props) {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	return (
		<View style={styles.card}>
			{children}
			<View style={styles.cross}>
				<IconButton
					name="cross"
					accessibilityLabel={formatMessage(messages.dismissButtonLabel)}
					testID="dismissCTA"
					onPress={onDismiss}
				/>
			</View>
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	card: {
		marginHorizontal: tokens["space-base"],
		marginBottom: tokens["space-large"],
		padding: tokens["space-base"],
		paddingTop: tokens["space-large"],
		gap: tokens["space-base"],
		borderRadius: tokens["radius-large"],
		backgroundColor: tokens["color-surface"],
		...tokens["shadow-base"],
	},
	cross: { position: "absolute", top: 0, right: 0 },
}));
