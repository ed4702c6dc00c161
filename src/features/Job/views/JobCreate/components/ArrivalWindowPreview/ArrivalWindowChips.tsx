import { View } from "react-native";
import { useArrivalWindowDisplay } from "@/hooks/useArrivalWindowDisplay";
import { buildThemedStyles, Chip, Heading } from "@/tessaline";
import { useArrivalWindowTimeOptions } from "../../../../hooks/useArrivalWindowTimeOptions";

interface ArrivalWindowChipsProps {
	/** Minutes; 0 for no window. */
	selectedDuration: number;
	setSelectedDuration: (minutes: number) => void;
	jobStartTime: Date;
	arrivalWindowCentered?: boolean;
}

/** How long a window is, under the times that it stands for. */
export function ArrivalWindowChips({
	selectedDuration,
	setSelectedDuration,
	jobStartTime,
	arrivalWindowCentered,
}: ArrivalWindowChipsProps) {
	const styles = useStyles();
	const options = useArrivalWindowTimeOptions();
	const text = useArrivalWindowDisplay({
		arrivalWindowCentered,
		duration: selectedDuration,
		jobStartTime,
	});
	return (
		<View style={styles.block}>
			<View style={styles.side}>
				<Heading level="subHeading">{text}</Heading>
			</View>
			<View style={styles.chips}>
				{options.map(({ label, longLabel, value }) => (
					<Chip
						key={value}
						label={label}
						accessibilityLabel={longLabel}
						isActive={value === selectedDuration}
						inactiveBackgroundColor="background"
						onPress={() => setSelectedDuration(value)}
					/>
				))}
			</View>
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	block: { gap: tokens["space-slim"] },
	side: { paddingHorizontal: tokens["space-base"] },
	// All of them in sight: the usual one stands in the middle.
	chips: {
		flexDirection: "row",
		flexWrap: "wrap",
		// Each chip keeps a little room around itself.
		paddingHorizontal: tokens["space-base"] - tokens["space-smaller"],
	},
}));
