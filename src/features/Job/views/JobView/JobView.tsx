import { memo, useRef, useState } from "react";
import { useIntl } from "react-intl";
import { RefreshControl, ScrollView, View } from "react-native";
import {
	LoadAndError,
	type LoadAndErrorProps,
	LocalErrorProvider,
} from "@/components/LoadAndError";
import { NoteList, ObjectViewType } from "@/components/NoteList";
import { ObjectPlaceholder } from "@/components/ObjectPlaceholder";
import { Tab, TabScreenContainer } from "@/components/ObjectViewTabs";
import { usePullToRefresh } from "@/hooks/usePullToRefresh";
import { JobViewTabScreenName } from "@/navigation/routes";
import { useReportScrolled } from "@/tessaline";
import { JobHeader, jobIcon, useKnownJobTitle } from "../../components/JobHeader";
import { type Job, useJobPermissions } from "../../hooks";
import { useGoToVisitsCard } from "../../hooks/useGoToVisitsCard";
import { JobOverview } from "./JobOverview";
import { messages } from "./messages";

interface JobViewProps {
	jobId: string;
	/** None until it is loaded. */
	job: Job | undefined;
	/** The tab to open on. */
	screen?: JobViewTabScreenName;
	/** There is nothing to show yet. */
	loading: boolean;
	problem: Pick<LoadAndErrorProps, "error" | "onRetry">;
	jobFormsEnabled: boolean;
	refetchJob: () => Promise<unknown>;
	tabNavAnimationEnabled: boolean;
	isDeleting: boolean;
}

export function JobView({ jobId, job, loading, problem, isDeleting, ...content }: JobViewProps) {
	const [isActing, setIsActing] = useState(false);
	const isBusy = isDeleting || isActing;
	return (
		<LocalErrorProvider>
			<LoadAndError loading={isBusy} {...problem} enableContext />
			{loading ? <JobPlaceholder jobId={jobId} /> : null}
			{job ? <Content {...content} job={job} isBusy={isBusy} onActing={setIsActing} /> : null}
		</LocalErrorProvider>
	);
}

function JobPlaceholder({ jobId }: { jobId: string }) {
	const { formatMessage } = useIntl();
	const title = useKnownJobTitle(jobId);
	return (
		<ObjectPlaceholder
			accessibilityLabel={formatMessage(messages.loadingA11yLabel)}
			known={title ? { title, icon: jobIcon } : undefined}
			titleBars={statusAndTitle}
			bars={placeAndTime}
		/>
	);
}

const statusAndTitle = [
	["35%", 20],
	["75%", 26],
	["40%", 26],
] as const;
const placeAndTime = [
	["50%", 16],
	["40%", 16],
	["30%", 14],
	["100%", 54],
] as const;

type ContentProps = Omit<JobViewProps, "loading" | "problem" | "jobId" | "isDeleting"> & {
	job: Job;
	isBusy: boolean;
	onActing: (isActing: boolean) => void;
};

const { JobTab, NotesTab } = JobViewTabScreenName;
const tabs = [JobTab, NotesTab];

function Content({
	job,
	screen,
	jobFormsEnabled,
	refetchJob,
	tabNavAnimationEnabled,
	isBusy,
	onActing,
}: ContentProps) {
	const { formatMessage } = useIntl();
	const { canViewNotes } = useJobPermissions();
	const pull = usePullToRefresh(refetchJob);
	const reportScrolled = useReportScrolled();
	// Whoever comes from signing is sent to the notes, but not everybody has them.
	const first = screen === NotesTab && canViewNotes ? screen : JobTab;
	const [tabIndex, setTabIndex] = useState(tabs.indexOf(first));
	const scrollViewRef = useRef<ScrollView>(null);
	const contentRef = useRef<View>(null);
	const visitCardRef = useRef<View>(null);
	const { handleGoToVisitsCard } = useGoToVisitsCard({
		visitCardRef,
		scrollViewRef,
		contentRef,
		activeTab: tabs[tabIndex] ?? JobTab,
		job,
	});
	return (
		<ScrollView
			{...reportScrolled}
			ref={scrollViewRef}
			accessibilityLabel={formatMessage(messages.jobViewA11YLabel)}
			// Nobody bills a job that is about to go.
			pointerEvents={isBusy ? "none" : "auto"}
			refreshControl={<RefreshControl {...pull} />}
		>
			<View ref={contentRef} collapsable={false}>
				<JobHeader job={job} goToVisits={handleGoToVisitsCard} onLoading={onActing} />
				<Tab isInScrollView accent="color-job" initialRouteName={first} setTabIndex={setTabIndex}>
					<Tab.Screen
						name={JobTab}
						options={{
							title: formatMessage(messages.jobTabTitle),
							animationEnabled: tabNavAnimationEnabled,
						}}
					>
						{() => (
							<TabScreenContainer>
								<JobOverview
									job={job}
									jobFormsEnabled={jobFormsEnabled}
									visitCardRef={visitCardRef}
								/>
							</TabScreenContainer>
						)}
					</Tab.Screen>
					{canViewNotes ? (
						<Tab.Screen
							name={NotesTab}
							options={{
								title: formatMessage(messages.notesTabTitle),
								animationEnabled: tabNavAnimationEnabled,
							}}
						>
							{() => (
								<TabScreenContainer>
									<JobNotes job={job} refetchJob={refetchJob} />
								</TabScreenContainer>
							)}
						</Tab.Screen>
					) : null}
				</Tab>
			</View>
		</ScrollView>
	);
}

interface JobNotesProps {
	job: Job;
	refetchJob: () => unknown;
}

const JobNotes = memo(function JobNotes({
	job: { id, jobNumber, notes },
	refetchJob,
}: JobNotesProps) {
	const { formatMessage } = useIntl();
	const { canEditNotes } = useJobPermissions();
	return (
		<NoteList
			notes={notes?.nodes}
			notesCount={notes?.totalCount ?? 0}
			writePermissions={canEditNotes}
			emptyStateMessage={formatMessage(messages.emptyNotesList, { number: jobNumber })}
			objectViewContext={{ id, type: ObjectViewType.Job }}
			refetch={refetchJob}
		/>
	);
});
