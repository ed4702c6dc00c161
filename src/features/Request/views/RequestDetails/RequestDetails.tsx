import { gql } from "@apollo/client";
import { useQuery } from "@apollo/client/react";
import { useIntl } from "react-intl";
import { ScrollView, View } from "react-native";
import { useSystemBarPadding } from "@/components/BottomTabs";
import { CustomForm } from "@/components/CustomForm";
import { LoadAndError } from "@/components/LoadAndError";
import { useModalTitle } from "@/components/NavigationHeader";
import { needsParams } from "@/components/NeedsParams";
import { NoteCard, ObjectViewType } from "@/components/NoteList";
import { useScheduleText } from "@/components/ScheduleSection";
import { TitledDetail } from "@/components/TitledDetail";
import {
	NoteFragment,
	RequestAssessmentFragment,
	RequestDetailsFragment,
	RequestTitleFragment,
} from "@/graphql/documents";
import { useRecordScreen } from "@/hooks/useRecordScreen";
import { useParams } from "@/navigation/routes";
import { useAuthorize } from "@/providers/Authorization";
import { buildThemedStyles, Card, Content, Text } from "@/tessaline";
import { AppRequestCustomFormHeader } from "../../components/AppRequestCustomFormHeader";
import { messages } from "./messages";
import type { RequestDetailsDocument, RequestDetailsQuery } from "./RequestDetails.generated";

export const RequestDetailsCardFragment = gql`
	fragment RequestDetailsCard on Request {
		...RequestTitle
		app {
			id
			name
			logoUrl
		}
		...RequestDetails
		assessment {
			...RequestAssessment
		}
	}
	${RequestTitleFragment}
	${RequestDetailsFragment}
	${RequestAssessmentFragment}
`;

export const REQUEST_DETAILS: RequestDetailsDocument = gql`
	query requestDetails($requestId: EncodedId!, $canViewRequestNotes: Boolean!) {
		request(id: $requestId) {
			...RequestDetailsCard
			notes(sort: { key: CREATED_AT, direction: DESCENDING }) @whole
				@include(if: $canViewRequestNotes) {
				nodes {
					...Note
				}
				totalCount
			}
		}
	}
	${RequestDetailsCardFragment}
	${NoteFragment}
`;

type RequestRecord = NonNullable<RequestDetailsQuery["request"]>;

/** What a client asked for, to read while new work is created from it. */
export const RequestDetails = needsParams(["requestId"], () => {
	const { formatMessage } = useIntl();
	const { requestId } = useParams("RequestDetails");
	useModalTitle(formatMessage(messages.requestDetailsModalTitle));
	const { can } = useAuthorize();
	const { data, error, loading, refetch } = useQuery(REQUEST_DETAILS, {
		variables: { requestId, canViewRequestNotes: can("viewRequestNotes") },
		fetchPolicy: "cache-and-network",
	});
	const { record, isLoading, problem } = useRecordScreen({
		id: requestId,
		record: data?.request,
		data,
		error,
		loading,
		refetch,
	});
	return (
		<>
			<LoadAndError loading={isLoading} {...problem} />
			{record ? <RequestDetailsModal request={record} /> : null}
		</>
	);
});

const EMPTY_VALUE = "—";

function RequestDetailsModal({ request }: { request: RequestRecord }) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const { app, title, requestDetails, assessment, notes } = request;
	const paddingBottom = styles.content.paddingVertical + useSystemBarPadding();
	return (
		<ScrollView bounces={false} contentContainerStyle={[styles.content, { paddingBottom }]}>
			<Card>
				{app ? <AppRequestCustomFormHeader app={app} /> : null}
				<Content>
					<TitledDetail
						title={formatMessage(messages.requestDetailHeadingTitleLabel)}
						displayText={title || EMPTY_VALUE}
						subduedTitle={false}
					/>
				</Content>
			</Card>
			{requestDetails ? <CustomForm submission={requestDetails} filterEmptySections /> : null}
			{assessment ? <AssessmentFields assessment={assessment} /> : null}
			{notes?.nodes.map((note) => (
				<NoteCard
					key={note.id}
					note={note}
					objectViewContext={{ id: request.id, type: ObjectViewType.Request }}
					writePermissions={false}
					handleNoteError={() => false}
				/>
			))}
		</ScrollView>
	);
}

function AssessmentFields({
	assessment,
}: {
	assessment: NonNullable<RequestRecord["assessment"]>;
}) {
	const { formatMessage } = useIntl();
	const schedule = useScheduleText(assessment, formatMessage(messages.assessmentUnscheduled));
	const team = assessment.assignedUsers.nodes.map(({ fullName }) => fullName).join("\n");
	return (
		<Card>
			<Content>
				<View>
					<Text emphasis="strong">{formatMessage(messages.assessment)}</Text>
				</View>
				<TitledDetail
					title={formatMessage(messages.assessmentInstructions)}
					displayText={assessment.instructions || EMPTY_VALUE}
					displayTextLinkable
				/>
				<TitledDetail title={formatMessage(messages.assessmentSchedule)} displayText={schedule} />
				<TitledDetail
					title={formatMessage(messages.assessmentAssignedTeam)}
					displayText={team || EMPTY_VALUE}
				/>
			</Content>
		</Card>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	content: { paddingVertical: tokens["space-small"], gap: tokens["space-small"] },
}));
