import { memo, useMemo, useState } from "react";
import { useIntl } from "react-intl";
import { RefreshControl, ScrollView } from "react-native";
import type { OnMyWayConfiguration } from "@/components/AddressActions";
import { FilesTab } from "@/components/FilesTab";
import {
	LoadAndError,
	type LoadAndErrorProps,
	LocalErrorProvider,
} from "@/components/LoadAndError";
import { NoteList, ObjectViewType } from "@/components/NoteList";
import { ObjectPlaceholder } from "@/components/ObjectPlaceholder";
import { Tab, TabScreenContainer } from "@/components/ObjectViewTabs";
import { useHomeForAttachmentsSplit } from "@/features/Client";
import { usePullToRefresh } from "@/hooks/usePullToRefresh";
import { VisitViewTabScreenName } from "@/navigation/routes";
import { EXPERIMENTS, useExperiments } from "@/providers/FlagExperiment";
import { useReportScrolled } from "@/tessaline";
import { useVisitPermissions, type Visit } from "../../hooks";
import { DetailsTab } from "./components/DetailsTab";
import { useKnownVisitTitle, VisitHeader, visitIcon } from "./components/VisitHeader";
import { VisitTab } from "./components/VisitTab";
import { messages } from "./messages";

interface VisitViewProps {
	visitId: string;
	/** None until it is loaded. */
	visit: Visit | undefined;
	/** The tab to open on. */
	screen?: VisitViewTabScreenName;
	/** There is nothing to show yet. */
	loading: boolean;
	problem: Pick<LoadAndErrorProps, "error" | "onRetry">;
	onMyWayConfiguration: OnMyWayConfiguration | undefined;
	refetch: () => Promise<unknown>;
	tabNavAnimationEnabled: boolean;
	isDeleting: boolean;
}

export function VisitView({
	visitId,
	visit,
	loading,
	problem,
	onMyWayConfiguration,
	isDeleting,
	...content
}: VisitViewProps) {
	const [isActing, setIsActing] = useState(false);
	const isBusy = isDeleting || isActing;
	return (
		<LocalErrorProvider>
			<LoadAndError loading={isBusy} {...problem} enableContext />
			{loading ? <VisitPlaceholder visitId={visitId} /> : null}
			{visit && onMyWayConfiguration ? (
				<Content
					{...content}
					visit={visit}
					onMyWayConfiguration={onMyWayConfiguration}
					isBusy={isBusy}
					onActing={setIsActing}
				/>
			) : null}
		</LocalErrorProvider>
	);
}

function VisitPlaceholder({ visitId }: { visitId: string }) {
	const { formatMessage } = useIntl();
	const title = useKnownVisitTitle(visitId);
	return (
		<ObjectPlaceholder
			accessibilityLabel={formatMessage(messages.loadingA11yLabel)}
			known={title ? { title, icon: visitIcon } : undefined}
			titleBars={statusAndTitle}
			bars={placeAndTime}
		/>
	);
}

const statusAndTitle = [
	["35%", 20],
	["75%", 26],
] as const;
const placeAndTime = [
	["50%", 20],
	["60%", 16],
	["45%", 16],
	["100%", 40],
	["65%", 16],
	["100%", 54],
] as const;

type ContentProps = Pick<VisitViewProps, "screen" | "refetch" | "tabNavAnimationEnabled"> & {
	visit: Visit;
	onMyWayConfiguration: OnMyWayConfiguration;
	isBusy: boolean;
	onActing: (isActing: boolean) => void;
};

function Content({
	visit,
	screen = VisitViewTabScreenName.VisitTab,
	refetch,
	tabNavAnimationEnabled: animationEnabled,
	onMyWayConfiguration,
	isBusy,
	onActing,
}: ContentProps) {
	const { formatMessage } = useIntl();
	const { canViewNotes } = useVisitPermissions();
	const hasFiles = useHomeForAttachmentsSplit();
	const { experimentEnabled } = useExperiments();
	const pull = usePullToRefresh(refetch);
	const reportScrolled = useReportScrolled();
	const tabs = [
		{
			name: VisitViewTabScreenName.VisitTab,
			title: messages.visitTabTitle,
			body: <VisitTab visit={visit} />,
		},
		{
			name: VisitViewTabScreenName.DetailsTab,
			title: messages.detailsTabTitle,
			body: <DetailsTab visit={visit} />,
		},
		canViewNotes && {
			name: VisitViewTabScreenName.NotesTab,
			title: messages.notesTabTitle,
			body: <VisitNotes visit={visit} refetch={refetch} />,
		},
		hasFiles && {
			name: VisitViewTabScreenName.FilesTab,
			title: messages.filesTabTitle,
			body: <FilesTab clientId={visit.visitClient.id} />,
		},
	].flatMap((tab) => tab || []);
	const first = tabs.some(({ name }) => name === screen) ? screen : undefined;
	return (
		<ScrollView
			{...reportScrolled}
			// Nobody pauses a visit that is about to go.
			pointerEvents={isBusy ? "none" : "auto"}
			refreshControl={<RefreshControl {...pull} />}
		>
			<VisitHeader
				visit={visit}
				onMyWayConfiguration={onMyWayConfiguration}
				inJobDirectToVisitExperiment={experimentEnabled(EXPERIMENTS.JobDirectToVisit)}
				onLoading={onActing}
			/>
			<Tab isInScrollView accent="color-visit" initialRouteName={first}>
				{tabs.map(({ name, title, body }) => (
					<Tab.Screen
						key={name}
						name={name}
						options={{ title: formatMessage(title), animationEnabled }}
					>
						{() => <TabScreenContainer>{body}</TabScreenContainer>}
					</Tab.Screen>
				))}
			</Tab>
		</ScrollView>
	);
}

interface VisitNotesProps {
	visit: Visit;
	refetch: () => unknown;
}

const VisitNotes = memo(function VisitNotes({
	visit: { id, job, notes },
	refetch,
}: VisitNotesProps) {
	const { formatMessage } = useIntl();
	const { canEditNotes } = useVisitPermissions();
	const parentId = job?.id ?? "";
	const context = useMemo(() => ({ id, parentId, type: ObjectViewType.Visit }), [id, parentId]);
	return (
		<NoteList
			notes={notes?.nodes}
			notesCount={notes?.totalCount ?? 0}
			writePermissions={canEditNotes}
			emptyStateMessage={formatMessage(messages.noNotes)}
			objectViewContext={context}
			refetch={refetch}
		/>
	);
});
