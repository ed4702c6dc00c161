import { useIntl } from "react-intl";
import { View } from "react-native";
import { useStartsOnMonday } from "@/components/CalendarDatePicker";
import {
	businessHealthMessages,
	getCurrentWeekDateRange,
	JobsKPIRows,
	ThisWeek,
	useJobsKPIQuery,
} from "@/features/BusinessHealth";
import { BUSINESS_HEALTH_VIEW_ROUTE, open } from "@/navigation/routes";
import { useToday } from "@/providers/Account";
import { useAuthorize } from "@/providers/Authorization";
import { Button, buildThemedStyles, Heading } from "@/tessaline";
import { INTERACTED_WITH_DATA_VISUALIZATION, recordEvent } from "@/utils/analytics";
import { useHomeRefetch, useKeepPlace } from "../../context";
import { messages } from "./messages";

/** How the week is going, for whoever may know what it is worth. */
export function BusinessHealthWrapper() {
	const { can } = useAuthorize();
	return can("viewJobs") && can("viewPricing") && can("viewReports") ? (
		<BusinessHealthLoader />
	) : null;
}

function BusinessHealthLoader() {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	const dateRange = getCurrentWeekDateRange(useStartsOnMonday(), useToday());
	const { refetch, ...kpis } = useJobsKPIQuery({ dateRange, includePreviousPeriod: true });
	useHomeRefetch(refetch);
	useKeepPlace(kpis.loading);
	const openAll = () => {
		recordEvent({
			name: INTERACTED_WITH_DATA_VISUALIZATION,
			customAttributes: { source: "Mobile Home", type: "Link" },
			sendToAmplitude: true,
		});
		open(BUSINESS_HEALTH_VIEW_ROUTE);
	};
	return (
		<View style={styles.band}>
			<View style={styles.heading}>
				<View style={styles.title}>
					<Heading>{formatMessage(businessHealthMessages.businessHealthHeading)}</Heading>
				</View>
				<Button
					label={formatMessage(messages.viewAll)}
					size="small"
					type="tertiary"
					fullWidth={false}
					onPress={openAll}
				/>
			</View>
			<JobsKPIRows {...kpis} note={<ThisWeek dateRange={dateRange} />} />
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	band: {
		paddingHorizontal: tokens["space-base"],
		paddingVertical: tokens["space-base"],
		backgroundColor: tokens["color-surface"],
	},
	heading: { flexDirection: "row", alignItems: "center", gap: tokens["space-slim"] },
	title: { flex: 1 },
}));
