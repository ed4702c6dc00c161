import { useIntl } from "react-intl";
import type { OnMyWayConfiguration } from "@/components/AddressActions";
import { ObjectViewType } from "@/components/NoteList";
import { ObjectPlaceholder } from "@/components/ObjectPlaceholder";
import { RecordNotes, RecordTabs, RecordView } from "@/components/RecordView";
import type { RecordScreen } from "@/hooks/useRecordScreen";
import { useUnscheduledAppointmentTrackingEvent } from "@/hooks/useUnscheduledAppointmentTrackingEvent";
import { RequestViewTabScreenName } from "@/navigation/routes";
import { type RequestRecord, useRequestPermissions } from "../../hooks";
import { viewMessages as messages } from "./messages";
import { RequestHeader } from "./RequestHeader";
import { RequestTab } from "./RequestTab";

interface RequestViewProps {
	view: RecordScreen<RequestRecord>;
	/** The tab to open on. */
	screen?: RequestViewTabScreenName;
	assessmentBookingConfirmationEnabled: boolean;
	onMyWayConfiguration: OnMyWayConfiguration | undefined;
}

/** The width and height of grey bars in the places of the status and the title. */
const placeholderTitleBars = [
	["35%", 20],
	["75%", 26],
] as const;
/** The same for the address, the time and the first button. */
const placeholderBars = [
	["50%", 16],
	["60%", 16],
	["100%", 40],
	["100%", 54],
] as const;

export function RequestView({ view, screen, ...headerProps }: RequestViewProps) {
	const { formatMessage } = useIntl();
	const { readNotes, writeNotes } = useRequestPermissions().notesPermissions;
	useUnscheduledAppointmentTrackingEvent({
		type: "Assessment",
		startAt: view.record?.assessment?.startAt,
	});
	const placeholder = (
		<ObjectPlaceholder
			accessibilityLabel={formatMessage(messages.loading)}
			titleBars={placeholderTitleBars}
			bars={placeholderBars}
		/>
	);
	return (
		<RecordView
			view={view}
			status={view.record?.requestStatus}
			placeholder={placeholder}
			testID="requestScrollView"
		>
			{(request) => (
				<>
					<RequestHeader {...headerProps} request={request} />
					<RecordTabs
						accent="color-request"
						screen={screen}
						tabs={[
							{
								name: RequestViewTabScreenName.RequestTab,
								title: formatMessage(messages.requestTabTitle),
								content: <RequestTab request={request} />,
							},
							readNotes && {
								name: RequestViewTabScreenName.NotesTab,
								title: formatMessage(messages.notesTabTitle),
								content: (
									<RecordNotes
										type={ObjectViewType.Request}
										id={request.id}
										notes={request.notes}
										writePermissions={writeNotes}
										emptyStateMessage={formatMessage(messages.noNotes)}
										refetch={view.refetch}
									/>
								),
							},
						]}
					/>
				</>
			)}
		</RecordView>
	);
}
