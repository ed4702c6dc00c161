import { useIntl } from "react-intl";
import { View } from "react-native";
import { buildThemedStyles, Chip } from "@/tessaline";
import { type AppointmentGroup, appointmentGroups } from "../appointmentStatus";
import { groupMessages } from "../messages";

interface Props {
	/** Empty once the user has scrolled a row. */
	group: AppointmentGroup | "";
	onPress: (group: AppointmentGroup) => void;
}

/** Scrolls all rows to one of the groups. */
export function QuickNavigation({ group, onPress }: Props) {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	return (
		<View accessibilityRole="radiogroup" style={styles.chips}>
			{appointmentGroups.map((name) => (
				<Chip
					key={name}
					label={formatMessage(groupMessages[name])}
					isActive={name === group}
					inactiveBackgroundColor="surface"
					onPress={() => onPress(name)}
				/>
			))}
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	chips: {
		flexDirection: "row",
		paddingHorizontal: tokens["space-base"] - tokens["space-smaller"],
		paddingBottom: tokens["space-small"],
	},
}));
