import { useIntl } from "react-intl";
import { View } from "react-native";
import { buildThemedStyles, Heading, IconButton, Text, Typography } from "@/tessaline";
import { messages } from "./messages";

interface Props {
	todayCount: number;
	needsActionCount: number;
	/** Opens those that need action. */
	onButtonPress: () => void;
}

export function ReceptionistHomeCard({ todayCount, needsActionCount, onButtonPress }: Props) {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	const today = formatMessage(messages.todayCount, { count: todayCount });
	return (
		<View style={styles.row}>
			<View style={styles.texts}>
				{todayCount ? (
					<Heading level="subHeading">{today}</Heading>
				) : (
					<Typography fontWeight="semiBold">{today}</Typography>
				)}
				{needsActionCount > 0 ? (
					<Text>{formatMessage(messages.needsActionCount, { count: needsActionCount })}</Text>
				) : null}
			</View>
			{needsActionCount > 0 ? (
				<IconButton
					name="longArrowRight"
					color="green"
					accessibilityLabel={formatMessage(messages.needsActionCountAccessibilityLabel)}
					onPress={onButtonPress}
				/>
			) : null}
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	row: {
		flexDirection: "row",
		alignItems: "center",
		justifyContent: "space-between",
		paddingTop: tokens["space-small"],
	},
	texts: { flex: 1, gap: tokens["space-smallest"] },
}));
