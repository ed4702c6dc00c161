import type { RefObject } from "react";
import { useIntl } from "react-intl";
import { open, VISIT_SUBMISSION_EDIT_ROUTE } from "@/navigation/routes";
import { Button, Content, ContentOverlay, type ContentOverlayHandle, Text } from "@/tessaline";
import { recordEvent } from "@/utils/analytics";
import type { Visit } from "../../../../hooks";
import type { IncompleteForm } from "../../../../utils/incompleteForms";
import { JobFormIncompleteCard } from "./JobFormIncompleteCard";
import { messages } from "./messages";

interface JobFormIncompleteProps {
	jobFormIncompleteRef: RefObject<ContentOverlayHandle | null>;
	visit: Visit;
	forms: readonly IncompleteForm[];
	completeVisit: () => void;
}

const trackInteraction = (visitId: string, type: string) =>
	recordEvent({
		name: "Interacted with Job Form Incomplete Card",
		customAttributes: { visitId, type },
		sendToAmplitude: true,
	});

/** Lists the incomplete forms before a visit is completed without them. */
export function JobFormIncomplete({
	jobFormIncompleteRef,
	visit,
	forms,
	completeVisit,
}: JobFormIncompleteProps) {
	const { formatMessage } = useIntl();
	const hasSeveralForms = forms.length > 1;
	const closeOverlay = () => jobFormIncompleteRef.current?.close();

	function openForm({ formId }: IncompleteForm): void {
		closeOverlay();
		trackInteraction(visit.id, "Clicked Incomplete Job Form");
		open(VISIT_SUBMISSION_EDIT_ROUTE, { formId, visit });
	}

	function completeWithoutForms(): void {
		trackInteraction(visit.id, "Marked Visit Completed");
		closeOverlay();
		completeVisit();
	}

	return (
		<ContentOverlay
			ref={jobFormIncompleteRef}
			title={formatMessage(
				hasSeveralForms
					? messages.multipleJobFormsIncompleteTitle
					: messages.jobFormIncompleteTitle,
			)}
			adjustToContentHeight
			scrollEnabled
		>
			<Content childSpacing="base">
				<Text>
					{formatMessage(hasSeveralForms ? messages.beforeYouGoMultiple : messages.beforeYouGo)}
				</Text>
			</Content>
			{forms.map((form) =>
				form.name ? (
					<JobFormIncompleteCard key={form.formId} form={form} onPress={() => openForm(form)} />
				) : null,
			)}
			<Content>
				<Button
					type="tertiary"
					label={formatMessage(messages.completeVisit)}
					onPress={completeWithoutForms}
				/>
			</Content>
		</ContentOverlay>
	);
}
