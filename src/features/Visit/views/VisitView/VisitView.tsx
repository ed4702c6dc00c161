import { useIntl } from "react-intl";
import type { OnMyWayConfiguration } from "@/components/AddressActions";
import { FilesTab } from "@/components/FilesTab";
import { ObjectViewType } from "@/components/NoteList";
import { ObjectPlaceholder } from "@/components/ObjectPlaceholder";
import { RecordNotes, RecordTabs, RecordView } from "@/components/RecordView";
import { useHomeForAttachmentsSplit } from "@/features/Client";
import type { RecordScreen } from "@/hooks/useRecordScreen";
import { VisitViewTabScreenName } from "@/navigation/routes";
import { EXPERIMENTS, useExperiments } from "@/providers/FlagExperiment";
import { useVisitPermissions, type Visit } from "../../hooks";
import { DetailsTab } from "./components/DetailsTab";
import { useCachedVisitTitle, VisitHeader, visitIcon } from "./components/VisitHeader";
import { VisitTab } from "./components/VisitTab";
import { messages } from "./messages";

interface VisitViewProps {
	visitId: string;
	view: RecordScreen<Visit>;
	/** The tab to open on. */
	screen?: VisitViewTabScreenName;
	onMyWayConfiguration: OnMyWayConfiguration | undefined;
}

export function VisitView({ visitId, view, screen, onMyWayConfiguration }: VisitViewProps) {
	const { formatMessage } = useIntl();
	const { canViewNotes, canEditNotes } = useVisitPermissions();
	const hasFiles = useHomeForAttachmentsSplit();
	const { experimentEnabled } = useExperiments();
	return (
		<RecordView view={view} placeholder={<VisitPlaceholder visitId={visitId} />}>
			{(visit) => (
				<>
					<VisitHeader
						visit={visit}
						onMyWayConfiguration={onMyWayConfiguration}
						inJobDirectToVisitExperiment={experimentEnabled(EXPERIMENTS.JobDirectToVisit)}
					/>
					<RecordTabs
						accent="color-visit"
						screen={screen}
						tabs={[
							{
								name: VisitViewTabScreenName.VisitTab,
								title: formatMessage(messages.visitTabTitle),
								content: <VisitTab visit={visit} />,
							},
							{
								name: VisitViewTabScreenName.DetailsTab,
								title: formatMessage(messages.detailsTabTitle),
								content: <DetailsTab visit={visit} />,
							},
							canViewNotes && {
								name: VisitViewTabScreenName.NotesTab,
								title: formatMessage(messages.notesTabTitle),
								content: (
									<RecordNotes
										type={ObjectViewType.Visit}
										id={visit.id}
										parentId={visit.job?.id ?? ""}
										notes={visit.notes}
										writePermissions={canEditNotes}
										emptyStateMessage={formatMessage(messages.noNotes)}
										refetch={view.refetch}
									/>
								),
							},
							hasFiles && {
								name: VisitViewTabScreenName.FilesTab,
								title: formatMessage(messages.filesTabTitle),
								content: <FilesTab clientId={visit.visitClient.id} />,
							},
						]}
					/>
				</>
			)}
		</RecordView>
	);
}

function VisitPlaceholder({ visitId }: { visitId: string }) {
	const { formatMessage } = useIntl();
	const title = useCachedVisitTitle(visitId);
	return (
		<ObjectPlaceholder
			accessibilityLabel={formatMessage(messages.loadingA11yLabel)}
			cachedHeader={title ? { title, icon: visitIcon } : undefined}
			titleBars={titleBars}
			bars={detailBars}
		/>
	);
}

/** The widths and heights of the status and the title. */
const titleBars = [
	["35%", 20],
	["75%", 26],
] as const;
/** The widths and heights of the address, the schedule and the buttons. */
const detailBars = [
	["50%", 20],
	["60%", 16],
	["45%", 16],
	["100%", 40],
	["65%", 16],
	["100%", 54],
] as const;
