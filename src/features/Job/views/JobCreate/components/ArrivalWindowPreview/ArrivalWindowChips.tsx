import { ScrollView, View } from "react-native";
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
			<ScrollView
				horizontal
				showsHorizontalScrollIndicator={false}
				contentContainerStyle={styles.chips}
			>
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
			</ScrollView>
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	block: { gap: tokens["space-slim"] },
	side: { paddingHorizontal: tokens["space-base"] },
	chips: { gap: tokens["space-small"], paddingHorizontal: tokens["space-base"] },
}));
