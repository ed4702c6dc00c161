import { useIntl } from "react-intl";
import { JOB_CREATE_ROUTE, JobCreateSourceEnum, open } from "@/navigation/routes";
import { buildThemedStyles, Icon, PressableRow, Typography } from "@/tessaline";
import { messages } from "./messages";
import { useTrackingEvents } from "./useTrackingEvents";

export function CreateJobItem() {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	const { trackScheduleNewJob } = useTrackingEvents();
	return (
		<PressableRow
			testID="createJobCard"
			style={styles.card}
			onPress={() => {
				open(JOB_CREATE_ROUTE, { source: JobCreateSourceEnum.HOME_TODAY, useFormCache: true });
				trackScheduleNewJob();
			}}
		>
			<Icon name="add" color="interactive" />
			<Typography color="interactive" fontWeight="semiBold">
				{formatMessage(messages.createJobText)}
			</Typography>
		</PressableRow>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	card: {
		flexGrow: 1,
		minHeight: 56,
		flexDirection: "row",
		alignItems: "center",
		justifyContent: "center",
		gap: tokens["space-small"],
		paddingHorizontal: tokens["space-base"],
		borderRadius: tokens["radius-large"],
		borderWidth: tokens["border-base"],
		borderColor: tokens["color-interactive"],
		backgroundColor: tokens["color-surface"],
	},
}));
