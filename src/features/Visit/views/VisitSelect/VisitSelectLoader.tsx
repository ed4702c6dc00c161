import { useMemo, useState } from "react";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { LoadAndError } from "@/components/LoadAndError";
import { useModalTitle } from "@/components/NavigationHeader";
import {
	ALL_VISITS_STATUS,
	ORDERED_VISIT_STATUSES,
	VisitStatusChips,
} from "@/components/VisitStatusChips";
import { useParams } from "@/navigation/routes";
import { EmptyState } from "@/tessaline";
import { messages } from "./messages";
import { sortVisits } from "./sortVisits";
import { useVisitSelectQuery } from "./useVisitSelectQuery";
import { VisitSelectForm } from "./VisitSelectForm";

/** Selects the visits of a job to put on an invoice. */
export function VisitSelectLoader() {
	const { formatMessage } = useIntl();
	const { jobId, headerTitle, showInvoice } = useParams("VisitSelect");
	useModalTitle(
		headerTitle
			? formatMessage(messages.visitSelectModalHeaderTitle, { headerTitle })
			: formatMessage(messages.visitSelectModal),
	);
	const { job, visits, loading, error, refetch } = useVisitSelectQuery({ jobId });
	const sortedVisits = useMemo(() => visits && sortVisits(visits), [visits]);
	const [selectedStatus, setSelectedStatus] = useState<string>(ALL_VISITS_STATUS);
	const visibleVisits = useMemo(() => {
		if (!sortedVisits || selectedStatus === ALL_VISITS_STATUS) return sortedVisits ?? [];
		return sortedVisits.filter(({ visitStatus }) => visitStatus === selectedStatus);
	}, [sortedVisits, selectedStatus]);
	const availableStatuses = ORDERED_VISIT_STATUSES.filter(
		(status) =>
			status === ALL_VISITS_STATUS ||
			sortedVisits?.some(({ visitStatus }) => visitStatus === status),
	);
	if (!job || !sortedVisits) {
		const isMissing = !loading;
		return <LoadAndError loading={loading} error={error ?? isMissing} onRetry={refetch} />;
	}
	if (sortedVisits.length === 0) {
		const reason = job.visits.nodes.length > 0 ? messages.nothingToInvoice : messages.noVisits;
		return <EmptyState icon="calendar" description={formatMessage(reason)} />;
	}
	return (
		<View style={{ flex: 1 }}>
			<VisitStatusChips
				statusList={availableStatuses}
				selectedStatus={selectedStatus}
				setSelectedStatus={setSelectedStatus}
			/>
			<VisitSelectForm
				job={job}
				allVisits={sortedVisits}
				visits={visibleVisits}
				status={selectedStatus}
				refetch={refetch}
				showInvoice={showInvoice}
			/>
		</View>
	);
}
