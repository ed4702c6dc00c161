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
import { useVisitSelectQuery } from "./useVisitSelectQuery";
import { VisitSelectForm } from "./VisitSelectForm";
import { sortVisits } from "./visits";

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
	const sorted = useMemo(() => visits && sortVisits(visits), [visits]);
	const [chosen, setChosen] = useState<string>(ALL_VISITS_STATUS);
	const shown = useMemo(
		() =>
			sorted?.filter(({ visitStatus }) => chosen === ALL_VISITS_STATUS || visitStatus === chosen) ??
			[],
		[sorted, chosen],
	);
	const statuses = ORDERED_VISIT_STATUSES.filter(
		(status) =>
			status === ALL_VISITS_STATUS || sorted?.some(({ visitStatus }) => visitStatus === status),
	);
	if (!job || !sorted)
		return <LoadAndError loading={loading} error={error ?? !loading} onRetry={refetch} />;
	if (!sorted.length) {
		const reason = job.visits.nodes.length ? messages.nothingToInvoice : messages.noVisits;
		return <EmptyState icon="calendar" description={formatMessage(reason)} />;
	}
	return (
		<View style={{ flex: 1 }}>
			<VisitStatusChips
				statusList={statuses}
				selectedStatus={chosen}
				setSelectedStatus={setChosen}
			/>
			<VisitSelectForm
				job={job}
				allVisits={sorted}
				visits={shown}
				status={chosen}
				refetch={refetch}
				showInvoice={showInvoice}
			/>
		</View>
	);
}
