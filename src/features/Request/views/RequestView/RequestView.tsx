import { memo, useMemo, useState } from "react";
import { useIntl } from "react-intl";
import { RefreshControl, ScrollView } from "react-native";
import type { OnMyWayConfiguration } from "@/components/AddressActions";
import {
	LoadAndError,
	type LoadAndErrorProps,
	LocalErrorProvider,
} from "@/components/LoadAndError";
import { NoteList, ObjectViewType } from "@/components/NoteList";
import { ObjectPlaceholder } from "@/components/ObjectPlaceholder";
import { Tab, TabScreenContainer } from "@/components/ObjectViewTabs";
import { usePullToRefresh } from "@/hooks/usePullToRefresh";
import { useUnscheduledAppointmentTrackingEvent } from "@/hooks/useUnscheduledAppointmentTrackingEvent";
import { RequestViewTabScreenName } from "@/navigation/routes";
import { useReportScrolled } from "@/tessaline";
import { type RequestRecord, useRequestPermissions } from "../../hooks";
import { viewMessages as messages } from "./messages";
import { RequestHeader } from "./RequestHeader";
import { RequestTab } from "./RequestTab";

interface RequestViewProps {
	/** None until it is loaded. */
	request: RequestRecord | undefined;
	assessmentBookingConfirmationEnabled: boolean;
	/** The tab to open on. */
	screen?: RequestViewTabScreenName;
	onMyWayConfiguration: OnMyWayConfiguration | undefined;
	refetch: () => Promise<unknown>;
	tabNavAnimationEnabled: boolean;
	/** There is nothing to show yet. */
	loading: boolean;
	problem: Pick<LoadAndErrorProps, "error" | "onRetry">;
	isDeleting: boolean;
}

export function RequestView({
	request,
	loading,
	problem,
	isDeleting,
	...content
}: RequestViewProps) {
	const { formatMessage } = useIntl();
	const [isActing, setIsActing] = useState(false);
	const isBusy = isDeleting || isActing;
	useUnscheduledAppointmentTrackingEvent({
		type: "Assessment",
		startAt: request?.assessment?.startAt,
	});
	return (
		<LocalErrorProvider>
			<LoadAndError loading={isBusy} {...problem} enableContext />
			{loading ? (
				<ObjectPlaceholder
					accessibilityLabel={formatMessage(messages.loading)}
					titleBars={statusAndTitle}
					bars={placeAndTime}
				/>
			) : null}
			{request ? (
				<Content {...content} request={request} isBusy={isBusy} onActing={setIsActing} />
			) : null}
		</LocalErrorProvider>
	);
}

const statusAndTitle = [
	["35%", 20],
	["75%", 26],
] as const;
const placeAndTime = [
	["50%", 16],
	["60%", 16],
	["100%", 40],
	["100%", 54],
] as const;

type ContentProps = Omit<RequestViewProps, "request" | "loading" | "problem" | "isDeleting"> & {
	request: RequestRecord;
	isBusy: boolean;
	onActing: (isActing: boolean) => void;
};

const tabs = RequestViewTabScreenName;

function Content({
	request,
	screen,
	refetch,
	tabNavAnimationEnabled: animationEnabled,
	isBusy,
	onActing,
	...header
}: ContentProps) {
	const { formatMessage } = useIntl();
	const { readNotes } = useRequestPermissions().notesPermissions;
	const pull = usePullToRefresh(refetch);
	const reportScrolled = useReportScrolled();
	return (
		<ScrollView
			{...reportScrolled}
			testID="requestScrollView"
			// Nobody converts a request that is about to go.
			pointerEvents={isBusy ? "none" : "auto"}
			refreshControl={<RefreshControl {...pull} />}
		>
			<RequestHeader {...header} request={request} onLoading={onActing} />
			<Tab
				isInScrollView
				accent="color-request"
				initialRouteName={screen === tabs.NotesTab && readNotes ? screen : tabs.RequestTab}
			>
				<Tab.Screen
					name={tabs.RequestTab}
					options={{ title: formatMessage(messages.requestTabTitle), animationEnabled }}
				>
					{() => (
						<TabScreenContainer>
							<RequestTab request={request} />
						</TabScreenContainer>
					)}
				</Tab.Screen>
				{readNotes ? (
					<Tab.Screen
						name={tabs.NotesTab}
						options={{ title: formatMessage(messages.notesTabTitle), animationEnabled }}
					>
						{() => (
							<TabScreenContainer>
								<RequestNotes request={request} refetch={refetch} />
							</TabScreenContainer>
						)}
					</Tab.Screen>
				) : null}
			</Tab>
		</ScrollView>
	);
}

interface RequestNotesProps {
	request: RequestRecord;
	refetch: () => unknown;
}

const RequestNotes = memo(function RequestNotes({
	request: { id, notes },
	refetch,
}: RequestNotesProps) {
	const { formatMessage } = useIntl();
	const { writeNotes } = useRequestPermissions().notesPermissions;
	const context = useMemo(() => ({ id, type: ObjectViewType.Request }), [id]);
	return (
		<NoteList
			notes={notes?.nodes}
			notesCount={notes?.totalCount ?? 0}
			writePermissions={writeNotes}
			emptyStateMessage={formatMessage(messages.noNotes)}
			objectViewContext={context}
			refetch={refetch}
		/>
	);
});
