import { useIntl } from "react-intl";
import { View } from "react-native";
import { SegmentedPicker } from "@/components/SegmentedPicker";
import { SelectedScheduleView } from "@/providers/ScheduleStore";
import { buildThemedStyles } from "@/tessaline";
import { useSelectedScheduleView } from "../../hooks/useSelectedScheduleView";
import { viewMessages } from "../../messages";

const views = [
	SelectedScheduleView.Day,
	SelectedScheduleView.List,
	SelectedScheduleView.Map,
] as const;

export function SchedulingExperimentViewSelector() {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	const [selectedView, , setView] = useSelectedScheduleView();
	const options = views.map((value) => ({ value, label: formatMessage(viewMessages[value]) }));
	return (
		<View testID="experimentViewSelector" style={styles.box}>
			<SegmentedPicker<SelectedScheduleView>
				value={selectedView}
				onSelect={setView}
				options={options}
			/>
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	box: {
		paddingHorizontal: tokens["space-base"],
		paddingBottom: tokens["space-small"],
		backgroundColor: tokens["color-surface"],
	},
}));
