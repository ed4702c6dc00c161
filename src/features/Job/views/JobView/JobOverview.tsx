import { memo, type Ref } from "react";
import { View } from "react-native";
import { buildThemedStyles } from "@/tessaline";
import { InvoicingSection } from "../../components/InvoicingSection";
import { AdditionalDetailsSection } from "../../components/JobDetailsCard";
import { ScheduleDetailsSection } from "../../components/ScheduleDetailsSection";
import type { Job } from "../../hooks";
import { FirstSection } from "./FirstSection";

interface JobOverviewProps {
	job: Job;
	jobFormsEnabled: boolean;
	visitCardRef: Ref<View>;
}

/** What to do, when, for whom, and how it is billed. */
export const JobOverview = memo(function JobOverview({
	job,
	jobFormsEnabled,
	visitCardRef,
}: JobOverviewProps) {
	const styles = useStyles();
	return (
		<View style={styles.bands}>
			<FirstSection job={job} jobFormsEnabled={jobFormsEnabled} />
			<ScheduleDetailsSection job={job} visitCardRef={visitCardRef} />
			<AdditionalDetailsSection job={job} />
			<InvoicingSection job={job} />
		</View>
	);
});

const useStyles = buildThemedStyles((tokens) => ({
	/** The + button covers the corner: the last row can be scrolled clear of it. */
	bands: { gap: tokens["space-small"], paddingBottom: 74 },
}));
