import { useRef, useState } from "react";
import { useIntl } from "react-intl";
import { type ScrollViewInstance, View, type ViewInstance } from "react-native";
import { ObjectViewType } from "@/components/NoteList";
import { ObjectPlaceholder } from "@/components/ObjectPlaceholder";
import { RecordNotes, RecordTabs, RecordView } from "@/components/RecordView";
import type { RecordScreen } from "@/hooks/useRecordScreen";
import { JobViewTabScreenName } from "@/navigation/routes";
import { JobHeader, jobIcon, useCachedJobTitle } from "../../components/JobHeader";
import { type Job, useJobPermissions } from "../../hooks";
import { useGoToVisitsCard } from "../../hooks/useGoToVisitsCard";
import { JobOverview } from "./JobOverview";
import { messages } from "./messages";

interface JobViewProps {
	jobId: string;
	view: RecordScreen<Job>;
	/** The tab to open on. */
	screen?: JobViewTabScreenName;
	jobFormsEnabled: boolean;
}

export function JobView({ jobId, view, screen, jobFormsEnabled }: JobViewProps) {
	const { formatMessage } = useIntl();
	const { canViewNotes, canEditNotes } = useJobPermissions();
	const [activeTab, setActiveTab] = useState(JobViewTabScreenName.JobTab);
	const scrollViewRef = useRef<ScrollViewInstance>(null);
	const contentRef = useRef<ViewInstance>(null);
	const visitCardRef = useRef<ViewInstance>(null);
	const { handleGoToVisitsCard } = useGoToVisitsCard({
		visitCardRef,
		scrollViewRef,
		contentRef,
		activeTab,
	});
	return (
		<RecordView
			view={view}
			placeholder={<JobPlaceholder jobId={jobId} />}
			status={view.record?.jobStatus}
			ref={scrollViewRef}
			accessibilityLabel={formatMessage(messages.jobViewA11YLabel)}
		>
			{(job) => (
				<View ref={contentRef} collapsable={false}>
					<JobHeader job={job} goToVisits={() => handleGoToVisitsCard(job.jobStatus)} />
					<RecordTabs
						accent="color-job"
						screen={screen}
						onOpen={setActiveTab}
						tabs={[
							{
								name: JobViewTabScreenName.JobTab,
								title: formatMessage(messages.jobTabTitle),
								content: (
									<JobOverview
										job={job}
										jobFormsEnabled={jobFormsEnabled}
										visitCardRef={visitCardRef}
									/>
								),
							},
							canViewNotes && {
								name: JobViewTabScreenName.NotesTab,
								title: formatMessage(messages.notesTabTitle),
								content: (
									<RecordNotes
										type={ObjectViewType.Job}
										id={job.id}
										notes={job.notes}
										writePermissions={canEditNotes}
										emptyStateMessage={formatMessage(messages.emptyNotesList, {
											number: job.jobNumber,
										})}
										refetch={view.refetch}
									/>
								),
							},
						]}
					/>
				</View>
			)}
		</RecordView>
	);
}

function JobPlaceholder({ jobId }: { jobId: string }) {
	const { formatMessage } = useIntl();
	const title = useCachedJobTitle(jobId);
	return (
		<ObjectPlaceholder
			accessibilityLabel={formatMessage(messages.loadingA11yLabel)}
			cachedHeader={title ? { title, icon: jobIcon } : undefined}
			titleBars={statusAndTitleBars}
			bars={placeAndTimeBars}
		/>
	);
}

const statusAndTitleBars = [
	["35%", 20],
	["75%", 26],
	["40%", 26],
] as const;
const placeAndTimeBars = [
	["50%", 16],
	["40%", 16],
	["30%", 14],
	["100%", 54],
] as const;
