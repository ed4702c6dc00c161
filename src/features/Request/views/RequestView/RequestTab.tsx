import { memo } from "react";
import { useIntl } from "react-intl";
import { ClientAndPropertyDetails } from "@/components/ClientAndPropertyDetails";
import { ContentSection } from "@/components/ContentSection";
import { CustomForm } from "@/components/CustomForm";
import { type LinkedWorkObject, LinkedWorkObjects } from "@/components/LinkedWorkObjects";
import { RecordBands } from "@/components/RecordView";
import {
	type EditableLineItem,
	LineItemsCard,
	LineItemUpsertEnum,
	newestLineItem,
	useAddPickedLineItems,
	WorkObjectEnum,
} from "@/features/LineItem";
import { screenTarget, useScreensWithCurrentData } from "@/hooks/useScreensWithCurrentData";
import {
	LINE_ITEM_SELECTOR_ROUTE,
	open,
	REQUEST_EDIT_LINE_ITEM_UPSERT_ROUTE,
	REQUEST_FORM_SECTION_EDIT_ROUTE,
	REQUEST_TITLE_EDIT_ROUTE,
} from "@/navigation/routes";
import { useAuthorize } from "@/providers/Authorization";
import { ActionItem, ActionItemGroup, Card } from "@/tessaline";
import { AppRequestCustomFormHeader } from "../../components/AppRequestCustomFormHeader";
import { AssessmentDetails } from "../../components/AssessmentDetails";
import { type RequestRecord, useFreshRequest, useRequestPermissions } from "../../hooks";
import { useAssessmentEdit } from "../../hooks/useAssessmentEdit";
import { useSaveAssessmentForms } from "../../hooks/useSaveAssessmentForms";
import { tabMessages as messages } from "./messages";

interface SectionProps {
	request: RequestRecord;
	canEdit: boolean;
}

/** What the client asked for, and what followed. Users who may not edit see no empty blocks. */
export const RequestTab = memo(function RequestTab({ request }: { request: RequestRecord }) {
	const { formatMessage } = useIntl();
	const { editRequests: canEdit, editSchedule: canEditSchedule } = useRequestPermissions();
	const editAssessment = useAssessmentEdit();
	const saveForms = useSaveAssessmentForms();
	const fetchRequest = useFreshRequest(request.id);
	const { assessment } = request;
	const lineItems = request.lineItems.nodes;
	const handleSelection = useAddPickedLineItems({
		workObjectType: WorkObjectEnum.Request,
		workObjectId: request.id,
	});
	const { editLineItem } = useScreensWithCurrentData({
		editLineItem: (lineItem: EditableLineItem) =>
			screenTarget(REQUEST_EDIT_LINE_ITEM_UPSERT_ROUTE, {
				requestId: request.id,
				lineItem: newestLineItem(lineItems, lineItem),
				lineItemUpsertType: LineItemUpsertEnum.Edit,
			}),
	});

	async function fetchTeam() {
		const newestRequest = await fetchRequest();
		return newestRequest?.assessment?.assignedUsers.nodes;
	}

	const openLineItemSelector = () =>
		open(LINE_ITEM_SELECTOR_ROUTE, {
			showImages: true,
			handleSelection,
			multiSelect: { addButtonText: formatMessage(messages.addToRequest) },
			postSelectRoute: REQUEST_EDIT_LINE_ITEM_UPSERT_ROUTE,
			postSelectRouteParams: { requestId: request.id },
		});

	return (
		<RecordBands>
			<ContentSection title={formatMessage(messages.requestOverviewSectionTitle)}>
				<RequestOverviewCard request={request} canEdit={canEdit} />
			</ContentSection>
			{request.requestDetails ? (
				<ContentSection
					title={formatMessage(messages.requestFormSectionTitle)}
					includeTopSpacing={false}
				>
					{request.app ? (
						<AppRequestCustomForm request={request} />
					) : (
						<RequestCustomForm request={request} canEdit={canEdit} />
					)}
				</ContentSection>
			) : null}
			<AssessmentDetails
				requestId={request.id}
				assessment={assessment}
				canEdit={canEditSchedule}
				work={{ id: request.id, fetchTeam }}
				onSaveAssignedTeam={async (assignedUsers) =>
					assessment && editAssessment({ assessmentId: assessment.id, assignedUsers })
				}
				onSaveForms={(forms, formsBefore) => saveForms(request.id, forms, formsBefore)}
			/>
			{lineItems.length > 0 || canEdit ? (
				<LineItemsCard
					title={formatMessage(messages.productServiceSectionTitle)}
					lineItems={lineItems}
					canEdit={canEdit}
					handleOnAddLineItemPress={openLineItemSelector}
					handleOnEditLineItemPress={editLineItem}
				/>
			) : null}
		</RecordBands>
	);
});

function RequestOverviewCard({ request, canEdit }: SectionProps) {
	const { formatMessage } = useIntl();
	const { can } = useAuthorize();
	const { id: requestId, title, client, property } = request;
	const { editTitle } = useScreensWithCurrentData({
		editTitle: () => screenTarget(REQUEST_TITLE_EDIT_ROUTE, { requestId, title }),
	});
	const usedFor: LinkedWorkObject[] = [
		...(request.quotes?.nodes ?? []).map((quote) => ({ ...quote, __typename: "Quote" as const })),
		...(request.jobs?.nodes ?? []).map((job) => ({ ...job, __typename: "Job" as const })),
	];
	return (
		<Card testID="RequestOverviewCard">
			<ActionItemGroup>
				{canEdit || title ? (
					<ActionItem
						title={title || formatMessage(messages.requestTitleActionItemDefaultTitle)}
						actionIcon={title ? "longArrowRight" : "plus2"}
						onPress={canEdit ? editTitle : undefined}
						observability-label="REQUEST_TITLE_EDIT"
					/>
				) : null}
				<ClientAndPropertyDetails
					client={client}
					property={property}
					canViewClients={can("viewClients")}
				/>
				{usedFor.length > 0 ? <LinkedWorkObjects usedFor={usedFor} /> : null}
			</ActionItemGroup>
		</Card>
	);
}

/** The answers. Each section has a button that opens it for editing. */
function RequestCustomForm({ request: { id: requestId, requestDetails }, canEdit }: SectionProps) {
	return (
		<CustomForm
			submission={requestDetails}
			editMode={canEdit ? "modal" : "none"}
			filterEmptySections
			onPressEdit={({ section }) =>
				open(REQUEST_FORM_SECTION_EDIT_ROUTE, {
					section,
					requestId,
					requestSource: requestDetails?.source,
					formId: requestDetails?.formId,
				})
			}
		/>
	);
}

/** What another app has sent can't be edited. */
function AppRequestCustomForm({ request: { app, requestDetails } }: Pick<SectionProps, "request">) {
	return (
		<Card>
			{app ? <AppRequestCustomFormHeader app={app} showIneditableDetailsDisclaimer /> : null}
			<CustomForm
				submission={requestDetails}
				editMode="none"
				spacing="small"
				dividers
				filterEmptySections
			/>
		</Card>
	);
}
