import { memo, useMemo, useState } from "react";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { QUICK_CREATE_SAFE_AREA } from "@/components/BottomTabs";
import { List, ListItem } from "@/components/List";
import { LoadAndError, type LoadAndErrorProps } from "@/components/LoadAndError";
import { ALL_VISITS_STATUS, VisitStatusChips } from "@/components/VisitStatusChips";
import {
	type JobVisit,
	useConvertVisitsToListItems,
} from "../../hooks/useConvertVisitsToListItems";
import { messages } from "./messages";

interface VisitListViewProps {
	/** There is no data to show yet. */
	loading: boolean;
	/** These aren't all visits yet. */
	isPartial: boolean;
	problem: Pick<LoadAndErrorProps, "error" | "onRetry">;
	visits: readonly JobVisit[];
}

export function VisitListView({ loading, isPartial, problem, visits }: VisitListViewProps) {
	const { formatMessage } = useIntl();
	const [chosenStatus, setChosenStatus] = useState<string>(ALL_VISITS_STATUS);
	const statuses = [ALL_VISITS_STATUS, ...new Set(visits.map(({ visitStatus }) => visitStatus))];
	// When the last visit with that status has changed, its chip disappears, so the filter is reset.
	const selectedStatus = statuses.includes(chosenStatus) ? chosenStatus : ALL_VISITS_STATUS;
	const rows = useMemo(
		() =>
			visits
				.filter(
					({ visitStatus }) =>
						selectedStatus === ALL_VISITS_STATUS || visitStatus === selectedStatus,
				)
				.map((visit) => ({ id: visit.id, renderOverride: { data: visit, render: renderVisit } })),
		[visits, selectedStatus],
	);
	return (
		<View
			style={{ flex: 1 }}
			accessibilityLabel={formatMessage(messages.visitListViewA11YLabel)}
			importantForAccessibility="no"
		>
			<LoadAndError loading={loading} {...problem} hasData={!isPartial} />
			<VisitStatusChips
				statusList={statuses}
				selectedStatus={selectedStatus}
				setSelectedStatus={setChosenStatus}
			/>
			<List
				key={selectedStatus}
				items={rows}
				fetchingMore={isPartial && !problem.error}
				contentContainerStyle={listContentStyle}
			/>
		</View>
	);
}

// Leaves room to scroll the last row above the "+" button.
const listContentStyle = { paddingBottom: QUICK_CREATE_SAFE_AREA };

const renderVisit = (visit: JobVisit) => <VisitRow visit={visit} />;

/** Each row is computed when it becomes visible, since a job may have a thousand visits. */
const VisitRow = memo(function VisitRow({ visit }: { visit: JobVisit }) {
	const [row] = useConvertVisitsToListItems([visit]);
	return row ? <ListItem {...row} /> : null;
});
