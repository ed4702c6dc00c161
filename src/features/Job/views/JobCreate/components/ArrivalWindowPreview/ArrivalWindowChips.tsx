import { View } from "react-native";
import { useArrivalWindowDisplay } from "@/hooks/useArrivalWindowDisplay";
import { buildThemedStyles, Chip, Heading } from "@/tessaline";
import { useArrivalWindowTimeOptions } from "../../../../hooks/useArrivalWindowTimeOptions";

interface ArrivalWindowChipsProps {
	/** In minutes; 0 for no window. */
	selectedDuration: number;
	setSelectedDuration: (minutes: number) => void;
	jobStartTime: Date;
	arrivalWindowCentered?: boolean;
}

/** Chips to choose the length of the arrival window, with the resulting times above. */
export function ArrivalWindowChips({
	selectedDuration,
	setSelectedDuration,
	jobStartTime,
	arrivalWindowCentered,
}: ArrivalWindowChipsProps) {
	const styles = useStyles();
	const options = useArrivalWindowTimeOptions();
	const arrivalWindowText = useArrivalWindowDisplay({
		arrivalWindowCentered,
		duration: selectedDuration,
		jobStartTime,
	});
	return (
		<View style={styles.container}>
			<View style={styles.heading}>
				<Heading level="subHeading">{arrivalWindowText}</Heading>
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
	container: { gap: tokens["space-slim"] },
	heading: { paddingHorizontal: tokens["space-base"] },
	// Wraps, so that all chips are visible at once.
	chips: {
		flexDirection: "row",
		flexWrap: "wrap",
		// Offsets the chips' own margins.
		paddingHorizontal: tokens["space-base"] - tokens["space-smaller"],
	},
}));
